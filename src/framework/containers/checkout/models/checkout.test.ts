import { readCheckout } from './checkout'
import { mergeCheckoutSections, storeData } from './merge'
import { getButtonState, orderButton } from './orderButton'
import type { RawSection } from './sections'

const bill = (value?: number | string) => ({
  id: 'billSummary',
  rank: 3,
  value: [{ key: 'itemTotal', value: 9 }, ...(value === undefined ? [] : [{ key: 'amountToBePaid', value }])],
})
const cart = (value: object = {}, more: Partial<RawSection> = {}): RawSection => ({
  id: 'cartAndShipments',
  rank: 1,
  value: { cart: { cartId: 'cart-1', products: [{ productId: 'a', quantity: 2 }], ...value }, shipments: [] },
  ...more,
})
const home = {
  id: 'defaultAddress',
  value: { addressId: 7, label: 'Home', line1: '1st Cross', line2: 'Indiranagar' },
}
const saved = { id: 'address', value: [home.value] }

const ids = (sections: { id: string }[]) => sections.map(({ id }) => id).join(' ')

describe('an update', () => {
  const page = [cart(), { id: 'offersAndBenefits', rank: 2, value: [{ id: 'wallet', value: 1 }] }, bill(9)]

  test('changes what it brings, adds what is new, and stands in the order of the ranks', () => {
    const update = [
      { id: 'paymentCta', value: {} },
      { id: 'billSummary', title: 'Bill', rank: 1.5 },
      { id: 'offersAndBenefits', rank: 9, value: [{ id: 'wallet', value: 2 }] },
    ]
    const merged = mergeCheckoutSections(page, update)
    expect(ids(merged)).toBe('paymentCta cartAndShipments billSummary offersAndBenefits')
    expect(merged[2]).toEqual({ ...bill(9), title: 'Bill', rank: 1.5 })
    expect(merged[3]).toMatchObject({ rank: 2, value: [{ id: 'wallet', value: 2 }] })
    expect(ids(page)).toBe('cartAndShipments offersAndBenefits billSummary')

    const stored = storeData(page, update)
    expect(ids(stored)).toBe(ids(page))
    expect(stored[1]?.value).toEqual([{ id: 'wallet', value: 2 }])
  })

  test('is taken in though a part of the offers is empty', () => {
    const offers = [{ id: 'offersAndBenefits', value: [null, { id: 'wallet', value: 2 }] }]
    expect(mergeCheckoutSections(offers, offers)[0]?.value).toEqual([{ id: 'wallet', value: 2 }])
  })

  test('without sections empties the page, while the host app keeps what was in it', () => {
    expect(mergeCheckoutSections(page, [])).toEqual([])
    expect(storeData(page, [])).toEqual(page)
  })

  test('takes the word of what is sold out away once nothing is', () => {
    const soldOut = [cart({}, { message: { title: 'Sold out', subtitle: 'Chicken' } })]
    const [nudge] = readCheckout(soldOut).data
    expect(nudge).toMatchObject({
      id: 'promotionNudge',
      value: { cart: { nudgeState: 'COUPON_NOT_APPLICABLE', productSavingMessage: 'Sold out' } },
    })
    expect(ids(readCheckout(mergeCheckoutSections(soldOut, [cart()])).data)).toBe('cartAndShipments')
    expect(readCheckout([{ id: 'promotionNudge', value: null }, ...soldOut]).data).toHaveLength(2)
  })
})

test.each([
  ['nothing loaded', undefined, 7, 'Continue shopping', 'goBack'],
  ['an empty cart', [], 7, 'Continue shopping', 'goBack'],
  ['nothing that can be ordered', [cart({ products: [] }), home, bill(9)], 7, 'Explore Options', 'goBack'],
  ['no address anywhere', [cart(), bill(9)], 0, 'Add address', 'addAddress'],
  [
    'an address that is not chosen',
    [cart(), home, saved, bill(9)],
    -1,
    'Add or Choose address',
    'chooseAddress',
  ],
  [
    'an empty default address',
    [cart(), { ...home, value: {} }, saved, bill(9)],
    7,
    'Add or Choose address',
    'chooseAddress',
  ],
  ['nothing left to pay', [cart(), home, bill(0)], '7', 'Place order', 'order'],
  ['an amount', [cart(), home, bill(250)], 7, 'Pay ₹250', 'order'],
  ['no amount', [cart(), home, bill()], 7, 'Explore Options', 'goBack'],
])('with %s the button has its text and its way', (_, sections, hostAddress, text, press) => {
  const page = sections && readCheckout(sections)
  const button = orderButton[getButtonState(page, hostAddress)]
  expect([button.text(page?.amountToPay), button.press]).toEqual([text, press])
})

test('counts a product over all shipments, but not what was taken of it as a deal', () => {
  const shipments = [
    { id: 1, products: [{ productId: 'a', quantity: 2 }] },
    {
      id: 2,
      products: [
        { productId: 'a', quantity: 1 },
        { productId: 'a', quantity: 1, productClass: 'liquidation' },
        { productId: 'b', quantity: '4' },
      ],
    },
  ]
  const value = { cart: { products: [] }, shipments }
  expect(readCheckout([{ id: 'cartAndShipments', value }]).productMap).toEqual({ a: 3, b: 4 })
})

test('tells of an added membership only while the cart holds one', () => {
  const added = { id: 'orvantaAutoAddWidget', value: { showWidget: true } }
  expect(readCheckout([cart({ loyaltyItem: [{}] }), added]).orvantaAutoAdd).toEqual({ showWidget: true })
  expect(readCheckout([cart({ loyaltyItem: [] }), added]).orvantaAutoAdd).toBeUndefined()
})
