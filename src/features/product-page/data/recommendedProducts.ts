import {
  getCurrentAttributionCategoryTreeUniqueTreeId,
  getJourneyFromAttributionCategoryId,
} from '@/core/config/attribution'
import { toNumber } from '@/shop/price/rupees'
import { rangeOf } from './information'
import type { RecommendedProduct } from './records'

export type RailProduct = ReturnType<typeof railProduct>

/** The recommended products as the cards of the rail show them. */
export function youMayAlsoLikeProducts(products: RecommendedProduct[] = []) {
  const treeId = getCurrentAttributionCategoryTreeUniqueTreeId()
  return products.map((product) => railProduct(product, treeId))
}

function railProduct(product: RecommendedProduct, treeId?: string) {
  const { orvantaProductDetails = {}, variantCategoryDetails = [] } = product
  const { effectivePrice, cashbackAmount } = orvantaProductDetails
  const tree = variantCategoryDetails.find((details) => String(details.treeId) === treeId)
  return {
    ...product,
    variantId: String(product.variantId ?? ''),
    pieces: rangeOf(product.noOfPieces),
    /** The price for members is shown to everybody. */
    hasMemberPrice: toNumber(effectivePrice) !== 0 && toNumber(cashbackAmount) !== 0,
    journey: getJourneyFromAttributionCategoryId(tree?.categories?.[0]?.id),
  }
}
