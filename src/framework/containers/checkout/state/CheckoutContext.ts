import { createContext, use } from 'react'
import type { Product } from '@/shop/product/cartProduct'
import type { SavedAddress } from '../models/addresses'
import type { CheckoutApiResponse } from '../models/checkout'
import type { OpenSheet } from '../sheets/payloads'

type CartChange = {
  productId?: string
  /** One of `ProductType`, or "GIVEAWAY" for a gift. */
  productType?: string
}

/** What the sections and sheets of the cart page can do. Every change tells the customer itself when it fails. */
export type CheckoutOperations = {
  /** Takes how many of the product the whole cart shall hold. True when it does. */
  addToCart(change: CartChange & { quantity: number; crosssellId?: string }): Promise<boolean>
  /** Takes one away, or all of what comes as one. True when the cart did. */
  removeProduct(change: CartChange & { shipmentId?: number | string }): Promise<boolean>
  /** Resolves to the reason why the coupon was refused, if it was. */
  applyCoupon(code: string): Promise<string | undefined>
  removeCoupon(): Promise<boolean>
  toggleWallet(isUsed: boolean): Promise<boolean>
  /** Asks first where the new day would cost the customer deals. True when there is nothing left to choose. */
  changeSlot(change: {
    shipmentId?: number | string
    date?: string
    /** The slot's `time`. */
    slot?: string
    products: Product[]
  }): Promise<boolean>
  /** True when the cart and the host app deliver there. */
  changeAddress(address: SavedAddress): Promise<boolean>
  /** Takes how many addresses there are. True when it is gone. */
  deleteAddress(address: SavedAddress, count: number): Promise<boolean>
  openSheet: OpenSheet
  /** For a press on what the cart has not unlocked yet. */
  onLockPress(): void
  /** For a press on plus where the quantity may not grow. */
  onDisablePress(product: Product): void
}

type CheckoutPage = CheckoutOperations & {
  page?: CheckoutApiResponse
  /** The line above the order button tells of the shipments, so that their own heading needn't. */
  isInfoNudgeVisible: boolean
}

export const CheckoutContext = createContext<CheckoutPage | null>(null)

export function useCheckoutOperations() {
  const operations = use(CheckoutContext)
  if (!operations) throw new Error('useCheckoutOperations must be used within the cart page')
  return operations
}
