import { fetchAccepted } from '@/core/requests/requestResult'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { type CategoryIds, NO_CATEGORY } from '@/shop/categories/categoryTree'
import { isVariantListingOn } from '@/shop/listing/hostSwitches'
import { isBlank } from '@/shop/listing/isBlank'
import type { ListingItem } from '@/shop/product/records'
import { ProductListType } from '@/shop/vocabulary'
import type { FilterCriterion, ListingResponse, PlpParams } from './records'

export type ListingRequest = Pick<PlpParams, 'productId' | 'apiParams'> & {
  categoryId: number
  filter: FilterCriterion[]
}

const PAGE_SIZE = 20

function extraPairs({ productId, apiParams = {} }: ListingRequest) {
  const ranking = { rankingType: 'PREVIOUSLY_PURCHASED_VARIANT', ...(productId && { productId }) }
  return [...Object.entries(isVariantListingOn() ? ranking : {}), ...Object.entries(apiParams)]
}

/** Each kind of row needs a record of its own, and a kind that no card knows shows nothing. */
const canBeDrawn = ({ type, products, rmDetails }: ListingItem) =>
  type === ProductListType.RM
    ? Boolean(rmDetails)
    : (type === ProductListType.VARIANT || type === ProductListType.GROUP) && Boolean(products?.length)

export async function fetchProduct(request: ListingRequest): Promise<ListingResponse> {
  const pairs = [
    'include=layout',
    `size=${PAGE_SIZE}`,
    'groupEnabled=true',
    `cat_id=${request.categoryId}`,
    'page=0',
    'dataSource=D2',
    'rmEnabled=false',
    ...extraPairs(request).map(([name, value]) => `${name}=${encodeURIComponent(value)}`),
  ]
  const { data } = await fetchAccepted({
    service: 'DiscoveryBFF',
    path: `/api/v1/filter?${pairs.join('&')}`,
    method: 'POST',
    body: { filter: request.filter },
  })
  const rows = data?.products?.data
  if (!Array.isArray(rows) || isBlank({ data })) throw new Error('The service gave no list of products')
  return { data: { ...data, products: { ...data.products, data: rows.filter(canBeDrawn) } } }
}

export function subCategoryCriteria({ l1CategoryId, l2CategoryId }: CategoryIds): FilterCriterion[] {
  const id = l2CategoryId === NO_CATEGORY ? l1CategoryId : l2CategoryId
  return id === NO_CATEGORY ? [] : [{ sub_id: [id], id: Number(CommonConstants.subCatIdentifier) }]
}
