import type { RMVariation } from '@/shop/product/records'
import { isSoldOut } from '@/shop/product/stock'

/** True as well when there is none. */
export const isAllSoldOut = (variations: RMVariation[]) =>
  variations.every(({ deliveryType }) => isSoldOut(deliveryType))
