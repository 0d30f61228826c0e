import { RemoteConfig } from '@/core/config/RemoteConfig'
import { isNumeric, listOf } from '@/core/utils/parsing'
import { readHostFilters } from '@/shop/listing/hostFilters'
import type { FilterAttribute, FilterAttributesResponse, FilterOption, FilterSelection } from './records'

/** Excluded filters of a category, as remote configuration names them: filter ids. */
export type ExcludedFilters = Record<string, (number | string)[] | undefined>

/** The filters that a category shares with others, then its own. */
export const filtersOf = ({ data }: FilterAttributesResponse = {}): FilterAttribute[] =>
  [data?.default, data?.catSpec?.attributes]
    .flatMap(listOf)
    .map((filter) => ({ ...filter, subAttributes: listOf(filter.subAttributes) }))

export const getFilterListWithoutExcludedFilter = (
  excluded: ExcludedFilters[string],
  filters: FilterAttribute[],
) =>
  Array.isArray(excluded)
    ? filters.filter(({ id }) => !excluded.some((one) => String(one) === String(id)))
    : filters

/** The selection after one option was ticked or unticked. The given selection stays as it is. */
export function getFilterObject(
  selection: FilterSelection,
  filterId: number,
  isTicked: boolean,
  optionId: number,
): FilterSelection {
  const { [filterId]: criterion, ...others } = selection
  const rest = criterion?.sub_id?.filter((id) => id !== optionId) ?? []
  const chosen = isTicked ? [...rest, optionId] : rest
  return chosen.length > 0 ? { ...others, [filterId]: { id: filterId, sub_id: chosen } } : others
}

/** The host's records name one filter each, with the chosen options. What makes no sense there chooses nothing. */
export function convertNativeFiltersToRN(chosen: unknown): FilterSelection {
  const criteria = readHostFilters(chosen).flatMap((record) =>
    Object.entries(record)
      .slice(0, 1)
      .map(([id, options]) => ({ id: Number(id), sub_id: [options].flat().filter(isNumeric).map(Number) })),
  )
  return Object.fromEntries(
    criteria
      .filter(({ id, sub_id }) => id >= 0 && sub_id.length > 0)
      .map((criterion) => [criterion.id, criterion]),
  )
}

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
