import { useItem } from '@/framework/tracking/useItem'
import { mergeEventData } from '@/framework/tracking/records/mergeEventData'
import type { ContextValues } from '@/framework/tracking/records/models'
import { type ImpressionType, ProductInteractionType } from '@/framework/tracking/vocabulary'
import { asNumber } from '@/shop/price/rupees'
import { OrvantaProductName } from '@/shop/vocabulary'
import type { Product } from './cartProduct'

/** Changes the cart to that many of the product. True when it did. */
type Step = (quantity: number) => Promise<boolean>

type Options = {
  addToCart: Step
  removeFromCart: Step
  /** What its place tells about the product beside its name and quantity. */
  details?: ContextValues['product']
  impressionType?: ImpressionType
}

/** A product of the cart, or beside it, as an item of the screen. Its steps are reported as they ended. */
export function useProductItem(product: Product, { details, impressionType, ...changes }: Options) {
  const { productId, productName, quantity } = product
  const { itemAnalytics } = useItem({
    id: productId ?? 'NA',
    type: 'product_card',
    impressionType,
    baseContextValues: { product: { productName, productId, quantity: asNumber(quantity), ...details } },
  })

  const reported =
    (change: Step, result: 'atcSuccess' | 'rfcSuccess', productInteractionType: string): Step =>
    async (wanted) => {
      // The event tells of the product as it was when the customer pressed.
      const before = itemAnalytics.getBaseEventData()
      const isTaken = await change(wanted)
      const isMembershipGone = result === 'rfcSuccess' && productName === OrvantaProductName
      if (!isMembershipGone) {
        itemAnalytics.sendInteractionEvent(
          mergeEventData([before, { product: { [result]: isTaken, productInteractionType } }]),
        )
      }
      return isTaken
    }

  return {
    itemAnalytics,
    addToCart: reported(changes.addToCart, 'atcSuccess', ProductInteractionType.ATC),
    removeFromCart: reported(changes.removeFromCart, 'rfcSuccess', ProductInteractionType.RemoveFromCart),
  }
}
