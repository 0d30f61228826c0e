import type { ContextValues } from '@/framework/tracking/records/models'
import { ProductInteractionType } from '@/framework/tracking/vocabulary'
import type { OnStep } from '@/shop/cart/useCart'
import type { PricingInfo, WidgetsMap } from '../data/records'

type Details = ContextValues['product']

/** What the events of a price and its control tell about the product. */
export const pricedProduct = (
  { discountedPrice, nextAvailableBy, deliveryType, orvantaProductDetails }: PricingInfo,
  hasMemberPrice: boolean,
): Details => ({
  price: hasMemberPrice ? orvantaProductDetails?.effectivePrice : discountedPrice,
  discountedPrice,
  availability: nextAvailableBy,
  deliveryType,
})

export function viewedProduct(
  productId: string,
  { header, pricingInfo = {} }: WidgetsMap,
  isMember: boolean,
): Details {
  const { price = 0, discountedPrice = 0, ...delivery } = pricedProduct(pricingInfo, isMember)!
  return {
    productId,
    productName: header?.merchandiseName,
    variantName: header?.variantName,
    productInteractionType: ProductInteractionType.ATC,
    price,
    discountedPrice,
    ...delivery,
  }
}

/** A step of an add-to-cart control, and whether the cart took it. */
type ReportedStep = { type: 'ATC' | 'RFC'; isTaken: boolean; quantity: number }

/** Reports how each step went, if the cart says so. */
export const onceAnswered =
  (report: (step: ReportedStep) => void): OnStep =>
  async ({ kind, end }) => {
    const { status, quantity } = await end
    if (status === 'unanswered') return
    report({ type: kind === 'add' ? 'ATC' : 'RFC', isTaken: status === 'taken', quantity })
  }

export const barStep = ({ type, isTaken, quantity }: ReportedStep) => ({
  interactionName: type,
  product: {
    [type === 'ATC' ? 'atcSuccess' : 'rfcSuccess']: isTaken,
    quantity,
    productInteractionType: type,
  },
})

export const cardStep = ({ type, isTaken, quantity }: ReportedStep) => ({
  interactionName: type,
  product: {
    ...(type === 'ATC' && { atcSuccess: isTaken }),
    ...(isTaken && { quantity }),
    productInteractionType: type,
  },
})
