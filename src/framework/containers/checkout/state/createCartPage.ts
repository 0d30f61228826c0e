import { createSheets } from '../sheets/createSheets'
import type { CheckoutOperations } from './CheckoutContext'
import { createAddressActions } from './createAddressActions'
import { createCartChanges } from './createCartChanges'
import { createCheckout } from './createCheckout'
import { createNotices } from './createNotices'
import { createOrderRoad } from './createOrderRoad'

/** Everything of one visit that is not drawn. */
export function createCartPage() {
  const sheets = createSheets()
  const notices = createNotices()
  const checkout = createCheckout()

  const operations: CheckoutOperations = {
    ...createCartChanges(checkout, sheets, notices),
    ...createAddressActions(checkout),
    openSheet: sheets.open,
    onLockPress: () => notices.alert(checkout.getState().page?.deals?.nudgeMessage),
    onDisablePress({ isFreeProduct }) {
      if (isFreeProduct) notices.alert("You can't add more of this gift item")
    },
  }

  return { sheets, notices, checkout, operations, order: createOrderRoad(checkout, sheets.open) }
}
