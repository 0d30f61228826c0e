import { getPlatformValues } from '@/core/launch/PlatformValues'
import { objectToQueryString } from '@/core/requests/queryString'
import { awaitResult } from '@/core/requests/requestResult'
import { type CartAnswer, isReadable, type ProductId } from './records'

/** The key that the customer's cart is kept under. */
export type CustomerKey = string | undefined

const owner = (customerKey: CustomerKey) => ({
  customer_key: customerKey,
  hub_id: getPlatformValues().getValue('hubId'),
})

export async function readCart(customerKey: CustomerKey) {
  const path = `/external/v2/carts?${objectToQueryString({ customer_key: customerKey })}`
  const result = await awaitResult<CartAnswer>({ service: 'Cart', path })
  if (result.status === 'error' || !isReadable(result.data)) throw new Error('The cart could not be read')
  return result.data
}

/** Sets how many of a product the cart holds. */
export const updateCart = (customerKey: CustomerKey, fields: object) =>
  awaitResult({
    service: 'Cart',
    method: 'PUT',
    path: '/v1/update-cart/',
    body: { ...owner(customerKey), ...fields },
  })

const removeProductFromCart = (customerKey: CustomerKey, productId: ProductId) =>
  awaitResult({
    service: 'Cart',
    method: 'DELETE',
    path: '/external/v2/carts/product',
    body: { ...owner(customerKey), product_id: productId, type: '' },
  })

/** Makes the cart hold so many of a product. */
export const setQuantity = (customerKey: CustomerKey, productId: ProductId, quantity: number) =>
  quantity === 0
    ? removeProductFromCart(customerKey, productId)
    : updateCart(customerKey, { product_id: String(productId), quantity })

export const clearProductsFromCart = (customerKey: CustomerKey) =>
  awaitResult<{ status?: string }>({
    service: 'Cart',
    method: 'DELETE',
    path: `/external/v2/cart/clear?${objectToQueryString({ customer_key: customerKey })}`,
  })

export const addOrvanta = (customerKey: CustomerKey, productId: ProductId) =>
  awaitResult({
    service: 'Cart',
    method: 'PUT',
    path: '/external/v2/carts',
    body: { ...owner(customerKey), product_id: productId, product_type: 'digital', quantity: 1 },
  })
