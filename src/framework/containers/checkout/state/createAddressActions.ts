import { notify } from '@/core/reporting/notify'
import type { Result } from '@/core/requests/requestResult'
import type { SavedAddress } from '../models/addresses'
import { addressManager } from './addressManager'
import type { Checkout } from './createCheckout'
import { tell } from './tell'

/** What the customer does with the saved addresses. Each resolves to true when it has happened. */
export function createAddressActions(checkout: Checkout) {
  async function run(action: () => Promise<Result>) {
    try {
      const result = await checkout.during(action)
      if (result.status === 'success') void checkout.reload()
      else tell(result.message)
      return result.status === 'success'
    } catch (error) {
      // The services may have done their part already.
      notify(error)
      tell()
      void checkout.reload()
      return false
    }
  }

  return {
    changeAddress: (address: SavedAddress) =>
      run(() => addressManager.changeAddress(address, checkout.getState().page?.cartId)),
    deleteAddress: (address: SavedAddress, count: number) =>
      run(() => addressManager.deleteAddress(address, count)),
  }
}
