import { getkmlId } from '@/core/launch/hubIdUtils'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { objectToQueryString } from '@/core/requests/queryString'
import { fetchAccepted } from '@/core/requests/requestResult'
import { journeyOf, type TreePlace } from '@/shop/journeys/attribution'
import type { Journey } from '@/shop/journeys/journeys'
import type { OrvantaDetails } from '@/shop/membership/types'
import type { Amount, ListingVariant, RMDetails } from '@/shop/product/records'

type ServerProduct = ListingVariant & {
  product_id?: string | number
  isCombo?: Amount | boolean
  variantCategoryDetails?: TreePlace[]
}

export type SearchProduct = Omit<ServerProduct, 'variantId' | 'product_id' | 'merchandiseName'> & {
  productId: string
  name?: string
  orvantaPrice?: Amount
  orvantaCashbackPrice?: Amount
  journey: Journey
}

export type GroupedCardItem = { merchandiseName?: string; uspDescription?: string; rmDetails?: RMDetails }
export type GroupedCards = { title?: string; catId?: number; groupedCardDetails?: GroupedCardItem[] }

/** What is told where the searched category has nothing, but others have. */
export type CrossCategorySearch = {
  noProductFoundNudge?: string
  noProductFoundSubtext?: string
  crossCategoryFoundNudge?: string
  crossCategoryFoundSubtext?: string
  searchedTerm?: string
}

export type SearchModel = {
  size?: number
  totalCount?: number
  products: SearchProduct[]
  groupedCard?: GroupedCards
  crossCategorySearch?: CrossCategorySearch
  orvantaDetails?: OrvantaDetails
}

type Search = { query: string; page: number; size: number; categoryId?: number }

/** One page of what was found. Fails when the service tells no products, or none that can be sold. */
export async function fetchSearchResults(search: Search): Promise<SearchModel> {
  const path = EndPoints.getSearchResults({ ...search, kmlId: await getkmlId() })
  const { data } = await fetchAccepted({ service: 'DiscoveryBFF', path })
  if (!Array.isArray(data?.products)) throw new Error('The service gave no search results')
  const products: SearchProduct[] = data.products.map(toSearchProduct).filter(isSellable)
  if (products.length === 0 && data.products.length > 0) throw new Error('Search found no readable product')
  return { ...data, products }
}

const isSellable = ({ productId, name }: SearchProduct) => productId !== '' && typeof name !== 'object'

const EndPoints = {
  getSearchResults: ({ query, page, size, categoryId, kmlId }: Search & { kmlId: unknown }) =>
    `/api/v1/search/chc?${objectToQueryString({
      kml_id: kmlId,
      query,
      hub_id: getPlatformValues().getValue('hubId'),
      ...(isCategory(categoryId) && { cat_ids: categoryId }),
      page,
      size,
    })}`,
}

/** Pages without a category are opened with none, with 0 or with a negative number. */
export const isCategory = (categoryId?: number) => Number(categoryId) > 0

export function toSearchProduct(product: ServerProduct): SearchProduct {
  const { variantId, product_id, merchandiseName, orvantaProductDetails, ...told } = product
  return {
    ...told,
    productId: String(variantId || product_id || ''),
    name: merchandiseName,
    orvantaPrice: orvantaProductDetails?.effectivePrice,
    orvantaCashbackPrice: orvantaProductDetails?.cashbackAmount,
    journey: journeyOf(product),
  }
}
