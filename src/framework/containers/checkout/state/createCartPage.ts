import { hasLiquidationProduct } from '../models/checkout'
import { isToday } from '../models/slots'
import { createSheets } from '../sheets/createSheets'
import type { CheckoutOperations } from './CheckoutContext'
import { createAddressActions } from './createAddressActions'
import { createCheckout } from './createCheckout'
import { createNotices } from './createNotices'
import { createOrderRoad } from './createOrderRoad'

/** Everything of one visit that is not drawn. */
export function createCartPage() {
  const sheets = createSheets()
  const notices = createNotices()
  const checkout = createCheckout({
    onOutOfStock: notices.tellOutOfStock,
    onCouponApplied() {
      sheets.open('couponSuccess')
      sheets.close('couponTray')
    },
    onDealsUnlocked: (lottieUrl) => void sheets.open('liquidationUnlocked', lottieUrl),
  })
  const { addToCart, removeProduct, applyCoupon, removeCoupon, toggleWallet } = checkout

  const operations: CheckoutOperations = {
    addToCart,
    removeProduct,
    applyCoupon,
    removeCoupon,
    toggleWallet,
    ...createAddressActions(checkout),

    async changeSlot({ shipmentId = 0, date = '', slot = '', products }) {
      const send = () =>
        checkout.changeSlot({
          shipments: [{ date, shipment_id: shipmentId, slot, type: 'dynamic_delivery' }],
        })
      if (!hasLiquidationProduct(products) || isToday(date)) return send()
      const shown = products.map((product) => ({
        ...product,
        locked: true,
        orvantaBenefit: '',
        nudgeMessage: '',
      }))
      return sheets.open('confirmChangeSlot', { products: shown, onConfirmPress: send })
    },

    openSheet: sheets.open,
    onLockPress: () => notices.alert(checkout.getState().page?.deals?.nudgeMessage),
    onDisablePress({ isFreeProduct }) {
      if (isFreeProduct) notices.alert("You can't add more of this gift item")
    },
  }

  return { sheets, notices, checkout, operations, order: createOrderRoad(checkout, sheets.open) }
}
