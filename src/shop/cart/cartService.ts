import { host } from '@/core/host/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { newFetchWrapper, requestService, type ServiceRequest } from '@/core/requests/newFetchWrapper'
import { objectToQueryString } from '@/core/requests/queryString'
import { fetchAccepted, readResult, requestResult } from '@/core/requests/requestResult'

export type ProductId = string | number

export type CartLine = { product_id: ProductId; quantity: number | string }

export type CartAnswer = {
  /** "success" when the cart was read. */
  statusMessage?: string
  data?: {
    products?: CartLine[]
    combo?: CartLine[]
    cart_order_charges?: { key: string; value?: number | string }[]
  }
}

const customerKey = () => getPlatformValues().getCutomerKey()
const hubId = () => getPlatformValues().getValue('hubId')
const customer = () => ({ customer_key: customerKey(), hub_id: hubId() })
const customerQuery = () => objectToQueryString({ customer_key: customerKey() })

export const readCart = (): Promise<CartAnswer> =>
  fetchAccepted({ service: 'Cart', path: `/external/v2/carts?${customerQuery()}` })

/** Tells whether the cart took a change. Fails when it gave no answer. */
const change = async (request: ServiceRequest) => readResult(await requestService(request))

/** Sets how many of a product the cart holds. */
export const updateCart = (fields: object) =>
  change({
    service: 'Cart',
    method: 'PUT',
    path: '/v1/update-cart/',
    body: { ...customer(), ...fields },
  })

export const removeProductFromCart = (productId: ProductId) =>
  change({
    service: 'Cart',
    method: 'DELETE',
    path: '/external/v2/carts/product',
    body: { ...customer(), product_id: productId, type: '' },
  })

export const clearProductsFromCart = () =>
  newFetchWrapper({
    service: 'Cart',
    method: 'DELETE',
    path: `/external/v2/cart/clear?${customerQuery()}`,
  })

/** Puts a membership into the cart. */
export const addOrvanta = (productId: ProductId) =>
  requestResult({
    service: 'Cart',
    method: 'PUT',
    path: '/external/v2/carts',
    body: { ...customer(), product_id: productId, product_type: 'digital', quantity: 1 },
  })

export function readCouponNudges() {
  const query = { source: host.platform, page: 'plp', hubId: hubId(), customerKey: customerKey() }
  return fetchAccepted({ service: 'Coupon', path: `/coupon/nudge?${objectToQueryString(query)}` })
}
