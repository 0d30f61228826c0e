import { inRupees } from './rupees'
import { sellingPrice, priceDecision, type PriceDecision, type Prices } from './priceDecision'

const prices = (basePrice: any, discountedPrice: any, discountPercentage: any): Prices => ({
  basePrice,
  discountedPrice,
  discountPercentage,
})

const discount = (price: number, struckPrice: number, percentage: number): PriceDecision => ({
  price,
  struckPrice,
  percentage,
})

test.each([
  ['a discount', prices(500, 450, 10), discount(450, 500, 10)],
  ['halves go up, numeric texts count', prices('250', '199.5', '20'), discount(200, 250, 20)],
  ['no percentage: the list price', prices(500, 450, 0), { price: 500 }],
  ['a missing percentage', prices(500, 450, undefined), { price: 500 }],
  ['the same after rounding', prices(100, 99.6, 5), { price: 100 }],
  ['only a list price', prices(200, undefined, 20), { price: 200 }],
  ['only a selling price', prices(undefined, 160, 20), { price: 160, percentage: 20 }],
  ['only a selling price, and no percentage', prices(undefined, 160, undefined), { price: 160 }],
  ['nothing there', prices(undefined, null, undefined), {}],
  ['no numbers', prices('free', 'NaN', 'some'), {}],
])('%s', (_, given, decision) => {
  expect(priceDecision(given)).toEqual(decision)
})

test.each([
  ['a discount', prices(200, '159.5', 20), discount(159.5, 200, 20)],
  ['no percentage', prices(200, 160, undefined), { price: 160 }],
  ['only a list price', prices(200, undefined, 20), { price: 200 }],
  ['nothing there', prices(undefined, undefined, undefined), {}],
])('a small card with %s', (_, given, decision) => {
  expect(sellingPrice(given)).toEqual(decision)
})

test('what is rounded is up to the card', () => {
  const close = prices(500.4, 499.8, 0.4)
  expect(priceDecision(close, { equality: 'asSent' })).toEqual(discount(500, 500, 0.4))
  expect(priceDecision(close, { equality: 'asSent', percentage: 'rounded' })).toEqual({ price: 500 })
})

test.each([
  ['a known amount', inRupees('99.5'), '₹99.5'],
  ['a gap', inRupees(80, { gap: ' ' }), '₹ 80'],
  ['a saving', inRupees(-50), '- ₹50'],
  ['nothing to pay', inRupees('0', { free: 'FREE' }), 'FREE'],
  ['no amount', inRupees(undefined, { free: 'FREE' }), ''],
])('%s in words', (_, text, expected) => {
  expect(text).toBe(expected)
})
