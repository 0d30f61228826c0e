import { notify } from '@/core/reporting/notify'
import { noAnswer, type Result } from '@/core/requests/requestResult'
import type { SavedAddress } from '../models/addresses'
import { addressManager } from './addressManager'
import { customerKey } from './checkoutClient'
import type { Checkout } from './createCheckout'
import { tell } from './tell'

/** What the customer does with the saved addresses. Each resolves to true when it has happened. */
export function createAddressActions(checkout: Checkout) {
  async function run(action: () => Promise<Result>) {
    const reported = () =>
      action().catch((error): Result => {
        notify(error)
        return noAnswer
      })
    const customer = customerKey()
    // At another address the cart may hold less.
    const result = await checkout.during(() => checkout.send(reported))
    if (customerKey() !== customer) return false
    const isRefused = result.status === 'error'
    if (isRefused) tell(result.message)
    // Unless they have said no, the services may have done their part already.
    if (!isRefused || !result.isDeliberate) void checkout.reload()
    return !isRefused
  }

  return {
    changeAddress: (address: SavedAddress) =>
      run(async () => {
        const result = await addressManager.changeAddress(address, checkout.getState().page?.cartId)
        const { title, address: subTitle, native } = address
        if (result.status === 'success')
          checkout.chooseAddress({ addressId: native.addressId, title, subTitle })
        return result
      }),
    deleteAddress: (address: SavedAddress, count: number) =>
      run(() => addressManager.deleteAddress(address, count)),
  }
}
