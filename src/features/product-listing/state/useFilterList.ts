import { queryOptions, useQuery } from '@tanstack/react-query'
import { fetchAccepted } from '@/core/requests/requestResult'
import { NO_CATEGORY } from '@/shop/categories/categoryTree'
import { type ExcludedFilters, filtersOf, getFilterListWithoutExcludedFilter } from '../data/filters'
import type { FilterAttributesResponse } from '../data/records'

export const filterQuery = (categoryId: number) =>
  queryOptions({
    queryKey: ['GET_FILTER', categoryId],
    queryFn: (): Promise<FilterAttributesResponse> =>
      fetchAccepted({ service: 'DiscoveryBFF', path: `/api/v1/filter/attributes?catId=${categoryId}` }),
    staleTime: 5 * 60_000,
    // Said here, since a prefetch gives up at the first failure otherwise.
    retry: 3,
  })

export function useFilterList(categoryId: number, excludedFilter?: ExcludedFilters) {
  const { data, isLoading } = useQuery({ ...filterQuery(categoryId), enabled: categoryId !== NO_CATEGORY })
  const filterList = getFilterListWithoutExcludedFilter(excludedFilter?.[categoryId], filtersOf(data))
  return { filterList, isFilterLoading: isLoading }
}
