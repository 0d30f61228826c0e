import { type ExcludedFilters, getFilterListWithoutExcludedFilter } from '../data/filters'
import { useFilterData } from '../data/listing'

/** The filters to offer for a category: its general ones, then its own. */
export function useFilterList(categoryId: number, excludedFilter?: ExcludedFilters) {
  const { data, isLoading } = useFilterData(categoryId)
  const { default: general = [], catSpec } = data?.data ?? {}
  const filterList = getFilterListWithoutExcludedFilter(excludedFilter?.[categoryId], [
    ...general,
    ...(catSpec?.attributes ?? []),
  ])
  return { filterList, isFilterLoading: isLoading }
}
