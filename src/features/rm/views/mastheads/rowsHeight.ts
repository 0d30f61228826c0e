import { CommonConstants } from '@/core/utils/CommonConstants'
import type { RMPageData } from '../../data/page'

export const SEARCH_ROOM = CommonConstants.SEARCHBAR_HEIGHT + 24
export const CHIPS_ROOM = CommonConstants.FILTER_HEIGHT + 12

/** The room of what stays in sight under the toolbar: search bar and quick filters. */
export const rowsHeight = ({ isSearchEnabled, isFilterEnabled }: RMPageData) =>
  (isSearchEnabled ? SEARCH_ROOM : 0) + (isFilterEnabled ? CHIPS_ROOM : 0)
