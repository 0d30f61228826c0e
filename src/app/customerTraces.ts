import { store } from '@/core/storage'
import { forgetSearches } from '@/features/search/data/forgetSearches'
import { forgetNotified } from '@/shop/notify-me/notifiedProducts'

const KEY = 'last_customer'

/** Takes off the device what a customer has searched for, and asked to be told of. */
export function forgetTraces() {
  forgetSearches()
  forgetNotified()
  store.remove(KEY)
}

/** A customer may have left while none of these pages was there to hear of it. */
export function keepTracesOf(customerKey: string | undefined) {
  if (customerKey === undefined) return
  const last = store.getString(KEY)
  if (last && last !== customerKey) forgetTraces()
  if (customerKey && customerKey !== 'NA') store.set(KEY, customerKey)
}
