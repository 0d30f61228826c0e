import { OrvantaStatusBridge } from '@/shop/membership/OrvantaStatusBridge'
import { ProductType } from '@/shop/product/cartProduct'
import { hasLiquidationProduct, quantityIn } from '../models/checkout'
import { isToday } from '../models/slots'
import type { Sheets } from '../sheets/createSheets'
import { CheckoutActions, type SlotChange } from './checkoutClient'
import type { CheckoutOperations } from './CheckoutContext'
import type { Checkout } from './createCheckout'
import type { Notices } from './createNotices'
import { tell } from './tell'

/** The service's word for a quantity that the shelves don't allow. */
const OUT_OF_STOCK = 206

/** What the customer can change in the cart, and what is said when that works or doesn't. */
export function createCartChanges(
  { change, getState, subscribe }: Checkout,
  sheets: Sheets,
  notices: Notices,
) {
  let areDealsToUnlock = false
  subscribe(() => {
    const { page } = getState()
    if (page && !page.deals?.isMcvReached) areDealsToUnlock = true
  })

  function celebrateDeals(productType: string) {
    const { isMcvReached, state, lottieUrl = '' } = getState().page?.deals ?? {}
    const isOrdinary = productType !== ProductType.DIGITAL && productType !== ProductType.LIQUIDATION
    if (!areDealsToUnlock || !isOrdinary || !isMcvReached || state !== 'UNLOCKED') return
    areDealsToUnlock = false
    sheets.open('liquidationUnlocked', lottieUrl)
  }

  return {
    async addToCart({ productId, quantity, productType = ProductType.PRODUCT, crosssellId = '' }) {
      const isTaken = await change(
        () =>
          CheckoutActions.addToCart({
            product_id: productId,
            product_type: productType,
            // One more than there is: a tap on minus just before may have gone through since this one.
            quantity: Math.min(quantity, quantityIn(getState().page, productId, productType) + 1),
            crosssell_id: crosssellId,
          }),
        ({ code, message }) => (code === OUT_OF_STOCK ? notices.tellOutOfStock() : tell(message)),
      )
      if (isTaken && productType === ProductType.DIGITAL) OrvantaStatusBridge.setOrvantaStatus(true)
      if (isTaken) celebrateDeals(productType)
      return isTaken
    },

    async removeProduct({ productId, productType, shipmentId }) {
      const product = { shipment_id: shipmentId, type: '', product_type: productType, product_id: productId }
      const isTaken = await change(
        () => CheckoutActions.removeProduct(product),
        ({ code, message, body }) => {
          // Without an answer it may have gone all the same.
          const isRefused = body && (!body.data || code === OUT_OF_STOCK)
          tell(isRefused ? 'Unable to Remove Product' : message)
        },
      )
      if (isTaken && productType === ProductType.DIGITAL) OrvantaStatusBridge.setOrvantaStatus(false)
      return isTaken
    },

    async applyCoupon(code) {
      let refusal: string | undefined
      const isTaken = await change(
        () => CheckoutActions.applyCoupon(code),
        ({ message, body }) => {
          refusal = message
          tell(body ? 'Unable to Apply Coupon' : message)
        },
      )
      if (isTaken) {
        sheets.open('couponSuccess')
        sheets.close('couponTray')
      }
      return refusal
    },

    removeCoupon: () => change(CheckoutActions.removeCoupon),
    toggleWallet: (isUsed) => change(() => CheckoutActions.toggleWallet(isUsed)),

    async changeSlot({ shipmentId = 0, date = '', slot = '', products }) {
      const shipment: SlotChange = { date, shipment_id: shipmentId, slot, type: 'dynamic_delivery' }
      const send = () => change(() => CheckoutActions.changeSlot(shipment))
      if (!hasLiquidationProduct(products) || isToday(date)) return send()
      const lost = products.map((product) => ({
        ...product,
        locked: true,
        orvantaBenefit: '',
        nudgeMessage: '',
      }))
      return sheets.open('confirmChangeSlot', { products: lost, onConfirmPress: send })
    },
  } satisfies Partial<CheckoutOperations>
}
