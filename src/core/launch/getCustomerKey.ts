import { host } from '../host/host'

/** Asks the host who the customer is now. `getCutomerKey` of the launch values knows who it was at the launch. */
export async function getCustomerKey() {
  const [customerId, guestId] = await host.getCustomerAndGuestId()
  return customerId || guestId
}
