/*
 * Answers cart requests by changing the live cart that the shop keeps for a customer, then mostly
 * by reading it back. Apart from reorder, the handlers find the customer through customerOf, and
 * they write straight into the map of product ids to quantities. Raising a quantity or ordering
 * again has to pass refusal first; a membership skips that check, and a gift goes to the checkout
 * choices instead of the cart.
 */
import { productById } from '../catalogue/products'
import { pictureUrl } from '../pictures/picture'
import type { GrocerRequest, Routes } from '../types'
import { customerOf } from './checkout/asked'

const mostOfOne = 10

const cartLine = ([id, quantity]: [string, number]) => {
  const product = productById.get(id)
  // An id without a product still gives a line with its quantity, because spreading undefined adds
  // no fields.
  return {
    product_id: id,
    quantity,
    ...(product && {
      name: product.name,
      price: product.price,
      image: pictureUrl(product.drawing, product.id),
    }),
  }
}

const readCart = (request: GrocerRequest) => {
  const customer = customerOf(request)
  return {
    statusMessage: 'success',
    data: {
      products: [...request.shop.cartOf(customer)].map(cartLine),
      combo: [],
      cart_order_charges: [{ key: 'subtotal', value: request.shop.subtotalOf(customer) }],
    },
  }
}

/**
 * Gives the reason as text, or undefined when nothing stands in the way: 10 of a product pass, 11
 * do not.
 */
const refusal = (id: string, quantity: number) => {
  const product = productById.get(id)
  if (!product) return 'This product is no longer available'
  if (product.availability === 'soldOut') return `${product.name} is sold out`
  if (quantity > mostOfOne) return `Only ${mostOfOne} of this product can be ordered at once`
}

const setQuantity = (request: GrocerRequest) => {
  const { product_id, quantity } = request.body
  const lines = request.shop.cartOf(customerOf(request))
  const id = String(product_id)
  // The limits apply only when the customer asks for more than the cart has, so something that has
  // since sold out can still be lowered or removed.
  const isIncrease = quantity > (lines.get(id) ?? 0)
  const error = isIncrease ? refusal(id, quantity) : undefined
  if (error) return { status: 'error', error }
  if (quantity > 0) lines.set(id, Number(quantity))
  else lines.delete(id)
  return readCart(request)
}

/** A membership goes into the cart as one piece, whatever the shelves hold. */
const addMembership = (request: GrocerRequest) => {
  request.shop.cartOf(customerOf(request)).set(String(request.body.product_id), 1)
  return readCart(request)
}

/** The body names no customer: the iOS pages do so in a header, the Android app adds it to what they send. */
const reorder = ({ body, headers, shop }: GrocerRequest) => {
  const lines = shop.cartOf(String(headers.customerkey ?? 'customer-1'))
  for (const { product_id, quantity } of body.products) {
    // Refused products are skipped without an error. The others replace the quantity in the cart
    // and don't add to it.
    if (!refusal(String(product_id), quantity)) lines.set(String(product_id), quantity)
  }
  return { statusCode: 200, statusMessage: 'success' }
}

/** A gift is a matter of the checkout: it costs nothing and counts for nothing. */
const addGift = (request: GrocerRequest) => {
  request.shop.checkoutOf(customerOf(request)).gift = String(request.body.product_id)
  return readCart(request)
}

export const cart: Routes = {
  'GET /external/v2/carts': readCart,
  'PUT /v1/update-cart/': setQuantity,
  'DELETE /external/v2/carts/product': (request) => {
    request.shop.cartOf(customerOf(request)).delete(String(request.body.product_id))
    return readCart(request)
  },
  'DELETE /external/v2/cart/clear': (request) => {
    request.shop.cartOf(customerOf(request)).clear()
    return { status: 'success', statusCode: 200 }
  },
  'POST /checkout/v2/reorder': reorder,
  'PUT /external/v2/carts': addMembership,
  'PUT /checkout/v2/cart': addGift,
  'PUT /checkout/v3/cart': addGift,
}
