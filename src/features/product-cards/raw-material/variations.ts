import type { RMVariation } from '../data/records'
import { isSoldOut } from '../data/stock'

/** True as well when there is none. */
export const isAllSoldOut = (variations: RMVariation[]) =>
  variations.every(({ deliveryType }) => isSoldOut(deliveryType))
