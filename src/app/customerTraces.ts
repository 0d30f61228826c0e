import type { PlatformRecord } from '@/core/launch/PlatformValues'
import { store } from '@/core/storage'
import { clearRecentSearches } from '@/features/search/data/recentSearches'
import { forgetNotified } from '@/shop/notify-me/notifiedProducts'

const KEY = 'last_customer'

/** Takes off the device what a customer has searched for, and asked to be told of. */
export function forgetTraces() {
  clearRecentSearches()
  forgetNotified()
  store.remove(KEY)
}

/** A customer may have left while none of these pages was there to hear of it. */
export function keepTracesOf({ customerKey, isUserLoggedIn }: PlatformRecord) {
  const isKnown = Boolean(customerKey) && customerKey !== 'NA'
  // The host may not have the key yet of a customer who is signed in.
  if (customerKey === undefined || (isUserLoggedIn && !isKnown)) return
  const last = store.getString(KEY)
  if (last && last !== customerKey) forgetTraces()
  if (isKnown) store.set(KEY, customerKey)
}
