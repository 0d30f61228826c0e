import { RemoteConfig } from '@/core/config/RemoteConfig'
import type { FilterAttribute, FilterOption } from '../../data/records'

/** An option that is also offered as a chip, with the filter that it belongs to. */
export type QuickFilterItem = FilterOption & { parentId?: number }

export const getQuickFiltersWithParentId = (filters: FilterAttribute[] = []): QuickFilterItem[] =>
  filters.flatMap((filter) =>
    (filter?.subAttributes ?? [])
      .filter(({ isQuickFilter }) => isQuickFilter)
      .map((option) => ({ ...option, parentId: filter.id })),
  )

/** The chips of the filter bar. Without any the bar counts the items, which the list's head does otherwise. */
export const quickFiltersOnOffer = (filters?: FilterAttribute[]) =>
  RemoteConfig.isOn(RemoteConfig.keys.plp_quick_filters_enabled) ? getQuickFiltersWithParentId(filters) : []
