import { queryOptions, useQuery } from '@tanstack/react-query'
import { GET_FILTER } from '@/core/requests/queryKeys'
import { fetchAccepted } from '@/core/requests/requestResult'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { type CategoryIds, NO_CATEGORY } from '@/shop/categories/categoryTree'
import type { FilterAttributesResponse, FilterCriterion, ListingResponse } from './records'

export type QueryPairs = [name: string, value: string][]

type ListingRequest = {
  categoryId: number
  filter: FilterCriterion[]
  size: number
  extraPairs: QueryPairs
}

/** The first page of a category's products. */
export function fetchProduct({
  categoryId,
  filter,
  size,
  extraPairs,
}: ListingRequest): Promise<ListingResponse> {
  const pairs = [
    'include=layout',
    `size=${size}`,
    'groupEnabled=true',
    `cat_id=${categoryId}`,
    'page=0',
    'dataSource=D2',
    'rmEnabled=false',
    ...extraPairs.map(([name, value]) => `${name}=${encodeURIComponent(value)}`),
  ]
  return fetchAccepted({
    service: 'DiscoveryBFF',
    path: `/api/v1/filter?${pairs.join('&')}`,
    method: 'POST',
    body: { filter },
  })
}

/** The innermost category below the top one, as a criterion. */
export function subCategoryCriteria({ l1CategoryId, l2CategoryId }: CategoryIds): FilterCriterion[] {
  const id = l2CategoryId === NO_CATEGORY ? l1CategoryId : l2CategoryId
  return id === NO_CATEGORY ? [] : [{ sub_id: [id], id: Number(CommonConstants.subCatIdentifier) }]
}

/** The filters that a category offers. */
export const filterQuery = (categoryId: number) =>
  queryOptions({
    queryKey: [GET_FILTER, categoryId],
    queryFn: (): Promise<FilterAttributesResponse> =>
      fetchAccepted({ service: 'DiscoveryBFF', path: `/api/v1/filter/attributes?catId=${categoryId}` }),
    staleTime: 5 * 60_000,
  })

export const useFilterData = (categoryId: number) =>
  useQuery({ ...filterQuery(categoryId), enabled: categoryId !== NO_CATEGORY })
