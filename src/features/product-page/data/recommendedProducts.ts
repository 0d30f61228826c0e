import { journeyOf } from '@/shop/journeys/attribution'
import { toNumber } from '@/shop/price/rupees'
import { rangeOf } from './information'
import type { RecommendedProduct } from './records'

export type RailProduct = ReturnType<typeof railProduct>

export const youMayAlsoLikeProducts = (products: RecommendedProduct[] = []) => products.map(railProduct)

function railProduct(product: RecommendedProduct) {
  const { effectivePrice, cashbackAmount } = product.orvantaProductDetails ?? {}
  return {
    ...product,
    variantId: String(product.variantId ?? ''),
    pieces: rangeOf(product.noOfPieces),
    /** The price for members is shown to everybody. */
    hasMemberPrice: toNumber(effectivePrice) !== 0 && toNumber(cashbackAmount) !== 0,
    journey: journeyOf(product),
  }
}
