import { clearNotifiedItems } from './notifiedProducts'
import { clearRecentSearches } from './recentSearches'

/** Takes off the device what a customer has searched for, and asked to be told of. */
export function forgetSearches() {
  clearNotifiedItems()
  clearRecentSearches()
}
