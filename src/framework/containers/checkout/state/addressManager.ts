import { host } from '@/core/host/host'
import { getkmlId, hubIdUtils } from '@/core/launch/hubIdUtils'
import { objectToQueryString } from '@/core/requests/queryString'
import { requestResult, type Result } from '@/core/requests/requestResult'
import { listOf } from '@/core/utils/parsing'
import { readAddresses, type SavedAddress } from '../models/addresses'
import { customerKey, deliveryAddressId } from './checkoutClient'

const hasDeliveryAddress = () => ![0, -1].includes(Number(deliveryAddressId()))

/** Changes where the customer is delivered to, with the services and with the host app. */
export const addressManager = {
  async fetchAddresses(): Promise<Result<SavedAddress[]>> {
    const query = {
      hubId: await hubIdUtils.getHubId(),
      kmlId: await getkmlId(),
      lat: '0.0000000',
      lng: '0.0000000',
      customerKey: customerKey(),
      address_id: host.checkout.getDeliveryAddress() ?? '',
    }
    const result = await requestResult<any>({
      service: 'UserProfile',
      path: `/userprofile/external/address/customer-address?${objectToQueryString(query)}`,
    })
    if (result.status === 'error') return result
    const { address, defaultAddress } = result.data.data ?? {}
    const selectedIds = hasDeliveryAddress() ? listOf<string>(defaultAddress) : []
    return { status: 'success', data: readAddresses(listOf(address), selectedIds) }
  },

  /** Moves the cart to the address. Only where it can be delivered to does the host app take it over. */
  async changeAddress({ native }: SavedAddress, cartId = ''): Promise<Result> {
    const place = {
      cart_id: cartId,
      customer_key: customerKey(),
      hub_id: await hubIdUtils.getHubId(),
      lat: native.latitude || '',
      lng: native.longitude || '',
    }
    const askL2 = (path: string) =>
      requestResult<any>({ service: 'L2', path: `${path}?${objectToQueryString(place)}` })

    const availability = await askL2('/v2/cart/refresh')
    if (availability.status === 'error') return availability
    const { status, message } = availability.data
    if (status === 'LOCATION_CHANGED') {
      const change = await askL2('/v2/checkout/location/change')
      if (change.status === 'error') return change
    } else if (status !== 'SERVICABLE') {
      return { status: 'error', message: message || 'Area not serviceable', isDeliberate: true }
    }
    if (customerKey() === place.customer_key) await host.checkout.saveDeliveryAddress(native)
    return availability
  },

  /** Takes how many addresses there were, for the host app. */
  async deleteAddress({ native }: SavedAddress, count: number): Promise<Result> {
    const { addressId = '' } = native
    const customer = customerKey()
    const result = await requestResult({
      service: 'L3',
      method: 'POST',
      path: '/users/v1/deleteaddress',
      body: { address_id: String(addressId), customer_key: customer },
    })
    if (result.status === 'success' && customerKey() === customer)
      await host.checkout.forgetAddress(addressId, count)
    return result
  },
}
