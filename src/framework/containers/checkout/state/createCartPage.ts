import { createSheets } from '../sheets/createSheets'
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
  return { sheets, notices, checkout, order: createOrderRoad(checkout, sheets.open) }
}
