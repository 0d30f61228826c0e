import type { CartAnswer } from '@/shop/cart/cartService'

/** How many pieces the cart holds, and what they cost in whole rupees. */
export function cartSummary({ data }: CartAnswer = {}) {
  const { products = [], cart_order_charges: charges = [] } = data ?? {}
  const subtotal = charges.find(({ key }) => key === 'subtotal')?.value
  return {
    products: data?.products,
    count: products.reduce((sum, { quantity = 0 }) => sum + Number(quantity), 0),
    subtotal: Math.round(Number(subtotal ?? 0)),
  }
}
