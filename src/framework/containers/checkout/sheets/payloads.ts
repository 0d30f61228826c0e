import type { Product } from '@/shop/product/cartProduct'
import type { OrvantaAutoAdd, OrvantaUpsell } from '../models/sections'
import type { Slots } from '../models/slots'

export type ActionQuestionPayload = {
  title?: string
  description?: string
  primaryCtaText: string
  /** Only closes the question. Without it there is no second button. */
  secondaryCtaText?: string
  onPrimaryCtaPress?: () => unknown
  /** Runs however the question is closed. */
  onClosePress?: () => void
}

/** Every sheet and popup of the page, with what it is opened with. */
export type SheetPayloads = {
  confetti: undefined
  question: ActionQuestionPayload
  multiShipmentInfo: undefined
  chooseAddress: undefined
  deliverySlots: { shipmentId?: number | string; slots: Slots[]; products: Product[] }
  confirmChangeSlot: { products: Product[]; onConfirmPress: () => Promise<unknown> }
  couponTray: undefined
  couponSuccess: undefined
  /** The plan to choose at first, and what to say about it. */
  orvantaPlan: { productId?: string; benefitsMessage?: string }
  orvantaUpsell: OrvantaUpsell
  orvantaAutoAdd: OrvantaAutoAdd
  /** The address of the animation. */
  liquidationUnlocked: string
}
export type SheetName = keyof SheetPayloads

/** Opens a sheet. False when it has nothing to show. */
export type OpenSheet = <Name extends SheetName>(
  name: Name,
  ...payload: SheetPayloads[Name] extends undefined ? [] : [SheetPayloads[Name]]
) => boolean
