import { ProductDeliveryType } from '@/shop/vocabulary'
import type { Delivery } from './records'

type DeliveryType = string | undefined

export const isSoldOut = (deliveryType: DeliveryType) => deliveryType === ProductDeliveryType.OOS

/** What to say over the picture of a product that cannot be delivered now. */
export function stockMessage(deliveryType: DeliveryType) {
  if (isSoldOut(deliveryType)) return 'Out of Stock'
  if (deliveryType === ProductDeliveryType.allSlotsFull) return 'Slots Unavailable'
}

export const availabilityOf = ({ deliveryType, nextAvailableBy, expressType, icon }: Delivery) => ({
  deliveryType,
  title: nextAvailableBy,
  expressType,
  iconUrl: icon,
})
