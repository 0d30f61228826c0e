/*
 * Sends requests to the checkout, cart and order services and checks that prices, limits and
 * shipments agree with each other. The customers are ann and bob, who fill their carts here, and
 * customer-full, whose cart is already filled. Within a test, each step builds on the cart and
 * choices that the earlier ones left, so the order of the requests matters.
 */
import { openGrocer } from '@tests/setup/grocer'

openGrocer()

const ask = async (method: string, path: string, body?: object) =>
  (await fetch(`/grocer/${path}`, { method, body: body && JSON.stringify(body) })).json()

const load = (customer: string) =>
  ask('GET', `Checkout/checkout-service/checkout/v3/load?customerKey=${customer}&reload=false&coupon=`)
const add = (product_id: string, quantity: number, customer = 'ann') =>
  ask('PUT', `Checkout/checkout-service/product/v3/update?customerKey=${customer}`, { product_id, quantity })

const sectionOf = ({ data }: any, id: string) => data.find((section: any) => section.id === id)
const billOf = (answer: any): Record<string, number> =>
  Object.fromEntries(sectionOf(answer, 'billSummary').value.map(({ key, value }: any) => [key, value]))

/**
 * Adds up the lines other than the amount to be paid, with savings and wallet as negative values,
 * and returns the amount for a closer check.
 */
function expectRightSum(answer: any) {
  const { amountToBePaid, ...lines } = billOf(answer)
  expect(Object.values(lines).reduce((sum, value) => sum + value, 0)).toBe(amountToBePaid)
  return amountToBePaid!
}

test('the bill adds up after every step, and the order takes just that', async () => {
  // Chicken at ₹170: below free delivery, then above it.
  expect(expectRightSum(await add('101110', 1))).toBe(170 + 39 + 9)
  // The quantity is set, not added: three at ₹170 are ₹510, which is past ₹499, so the ₹39 for
  // delivery goes.
  expect(expectRightSum(await add('101110', 3))).toBe(510 + 9)
  const withCoupon = await ask(
    'POST',
    'Checkout/checkout-service/v2/coupon?customerKey=ann&couponCode=fresh50',
  )
  // This is 510 + 9 - 50. The code was sent in small letters and is matched in capitals.
  expect(expectRightSum(withCoupon)).toBe(469)
  const withWallet = await ask('POST', 'Checkout/checkout-service/v2/wallet?customerKey=ann')
  expect(expectRightSum(withWallet)).toBe(469 - 325)
  // The coupon goes with what it was for; the wallet then pays for everything.
  expect(billOf(await add('101110', 1))).toMatchObject({ brenmarWallet: -218, amountToBePaid: 0 })

  const order = (total: string) => ask('POST', 'L2/api/order/create/v4', { customer_key: 'ann', total })
  // The wallet covers everything at this point, so the amount is ₹0 and the bare price of the
  // chicken is refused.
  expect(await order('170')).toMatchObject({ status: 'FAILED', statusMessage: expect.stringContaining('₹0') })
  expect(await order('0')).toMatchObject({ status: 'CREATED_WITH_SUCCESS' })
  expect((await load('ann')).data).toEqual([])
})

test('a full cart comes in two deliveries, without what has sold out', async () => {
  const answer = await load('customer-full')
  expectRightSum(answer)
  const { cart, shipments } = sectionOf(answer, 'cartAndShipments').value
  expect(shipments).toHaveLength(2)
  // The express shipment takes six of these at most, and the other two come later.
  expect(cart.products.filter(({ productId }: any) => productId === '101210')).toMatchObject([
    { shipmentId: 1, quantity: 6 },
    { shipmentId: 2, quantity: 2 },
  ])
  expect([cart.ossProducts.length, cart.ooslotProducts.length]).toEqual([1, 1])
  const total = cart.products.reduce((sum: number, { finalPrice }: any) => sum + finalPrice, 0)
  expect(billOf(answer).itemTotal).toBe(total)
})

test('refuses what the shelves do not hold, unknown coupons and orders that are too small', async () => {
  // Eleven is one over the limit for an ordinary product, and the refused change must leave the
  // cart empty.
  expect((await add('101110', 11)).errors).toMatchObject([{ code: 206 }])
  expect((await load('ann')).data).toEqual([])
  await add('602220', 1, 'bob')
  const coupon = await ask('POST', 'Checkout/checkout-service/v2/coupon?customerKey=bob&couponCode=NOPE')
  expect(coupon.errors).toHaveLength(1)
  const merge = (customer: string) =>
    ask('POST', `Cart/checkout/v3/merge?customer_key=${customer}&source=ios`)
  // An empty cart is below the ₹99 that an order needs.
  expect(await merge('ann')).toMatchObject({ statusMessage: 'error', data: { title: expect.any(String) } })
  expect((await merge('bob')).statusMessage).toBe('success')
})
