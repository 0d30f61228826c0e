import { fetchAccepted } from '@/core/requests/requestResult'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { type CategoryIds, NO_CATEGORY } from '@/shop/categories/categoryTree'
import type { ListingItem } from '@/shop/product/records'
import { ProductListType } from '@/shop/vocabulary'
import type { FilterCriterion, ListingResponse } from './records'

export type QueryPairs = [name: string, value: string][]

type ListingRequest = {
  categoryId: number
  filter: FilterCriterion[]
  size: number
  extraPairs: QueryPairs
}

/** Each kind of row needs a record of its own, and a kind that no card knows shows nothing. */
const canBeDrawn = ({ type, products, rmDetails }: ListingItem) =>
  type === ProductListType.RM
    ? Boolean(rmDetails)
    : (type === ProductListType.VARIANT || type === ProductListType.GROUP) && Boolean(products?.length)

export async function fetchProduct({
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
  const { data } = await fetchAccepted({
    service: 'DiscoveryBFF',
    path: `/api/v1/filter?${pairs.join('&')}`,
    method: 'POST',
    body: { filter },
  })
  const rows = data?.products?.data
  if (!Array.isArray(rows)) throw new Error('The service gave no list of products')
  return { data: { ...data, products: { ...data.products, data: rows.filter(canBeDrawn) } } }
}

const innermost = ({ l1CategoryId, l2CategoryId }: CategoryIds) =>
  l2CategoryId === NO_CATEGORY ? l1CategoryId : l2CategoryId

export const haveSameProducts = (one: CategoryIds, other: CategoryIds) =>
  one.l0CategoryId === other.l0CategoryId && innermost(one) === innermost(other)

export function subCategoryCriteria(ids: CategoryIds): FilterCriterion[] {
  const id = innermost(ids)
  return id === NO_CATEGORY ? [] : [{ sub_id: [id], id: Number(CommonConstants.subCatIdentifier) }]
}
