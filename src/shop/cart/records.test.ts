import { cartSummary } from './records'

const cart = (quantities: (number | string)[], subtotal?: number | string) => ({
  data: {
    products: quantities.map((quantity, product_id) => ({ product_id, quantity })),
    cart_order_charges: [
      { key: 'delivery', value: 39 },
      { key: 'subtotal', value: subtotal },
    ],
  },
})

test.each([
  ['numbers and texts', cart([3, '1'], '99.5'), { count: 4, subtotal: 100 }],
  ['a charge without a value', cart([1]), { count: 1, subtotal: 0 }],
  [
    'a charge in capitals',
    { data: { cart_order_charges: [{ key: 'SubTotal', value: 40 }] } },
    { count: 0, subtotal: 40 },
  ],
  ['what is no number', cart([2, ''], 'free'), { count: 2, subtotal: 0 }],
  ['an empty answer', { data: undefined }, { count: 0, subtotal: 0 }],
  ['a cart not read yet', undefined, { count: 0, subtotal: 0 }],
])('sums up %s', (_, answer, summary) => {
  expect(cartSummary(answer)).toMatchObject(summary)
})
