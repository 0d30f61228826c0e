import { getPlatformValues } from '@/core/launch/PlatformValues'
import { store } from '@/core/storage'
import { clearRecentSearches } from '@/features/search/data/recentSearches'
import { forgetNotified } from '@/shop/notify-me/notifiedProducts'

const KEY = 'last_customer'

/**
 * Takes off the device what a customer has searched for, and asked to be told of, once somebody else is there. The
 * customer may have left while none of these pages was there to hear of it.
 */
export function keepTraces() {
  const customer = getPlatformValues().getKnownCustomer()
  // The host may not have the key yet of a customer who is signed in.
  if (!customer && getPlatformValues().isUserLoggedIn()) return
  const last = store.getString(KEY)
  if (last && last !== customer) {
    clearRecentSearches()
    forgetNotified()
    store.remove(KEY)
  }
  if (customer) store.set(KEY, customer)
}
