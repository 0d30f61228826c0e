import { CommonConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'

const { SEARCHBAR_HEIGHT, FILTER_HEIGHT, HEADER_HEIGHT, CONDENSED_MASTHEAD_HEIGHT } = CommonConstants

type Rows = { isSearchEnabled: boolean; isFilterEnabled: boolean }

/** The room of what stays in sight under the toolbar: search bar and quick filters. */
export const rowsHeight = ({ isSearchEnabled, isFilterEnabled }: Rows) =>
  (isSearchEnabled ? SEARCHBAR_HEIGHT + 24 : 0) + (isFilterEnabled ? FILTER_HEIGHT + 12 : 0)

/** How high a masthead as wide as the screen is, and how far it moves. */
export function mastheadDistances(rows: Rows, topInset: number) {
  const { isFilterEnabled } = rows
  const height = screenWidth + (isFilterEnabled ? FILTER_HEIGHT + 28 : 0)
  /** Until only its rows are left. */
  const scrolledAway = height - (rowsHeight(rows) + topInset + HEADER_HEIGHT + 8)
  return {
    height,
    scrolledAway,
    /** Until its strip is left as well. */
    condensed: scrolledAway - (CONDENSED_MASTHEAD_HEIGHT + 16),
    /** That strip's own way out of sight. */
    strip: CONDENSED_MASTHEAD_HEIGHT + (isFilterEnabled ? 14 : 20),
  }
}
