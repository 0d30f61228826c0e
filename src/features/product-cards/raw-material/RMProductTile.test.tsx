/*
 * Checks the raw material tile through the words it puts on the screen. A table runs one fish
 * through the stock and price cases, and two more tests cover the list of similar products and a
 * record without any fields.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { RMDetails } from '@/shop/product/records'
import { RMProductTile } from './RMProductTile'

/**
 * Numbers the cuts from 0, so `cuts('OOS', 'OOS')` yields "Cut 0" and "Cut 1". The names must
 * differ, as they serve as keys in the rows.
 */
const cuts = (...deliveryTypes: string[]) =>
  deliveryTypes.map((deliveryType, index) => ({ name: `Cut ${index}`, value: '500 g', deliveryType }))

const rohu: RMDetails = {
  productId: 'rohu',
  merchandiseName: 'Rohu',
  alias: ['Rui', 'Labeo'],
  media: { fgMedia: [{ url: 'second', displayOrder: 3 }, { url: 'first' }] },
  deliveryType: 'EXPRESS',
  nextAvailableBy: 'Today',
  pricingInfo: { infoText: 'From', price: 320, unit: 'kg' },
}

const similar = { title: 'Fresh today', products: [{ rmDetails: { merchandiseName: 'Katla' } }] }

// A string must match the whole text and its case, so "Out of Stock" over the picture and "Out of
// stock" on a cut are told apart.
test.each<[string, RMDetails, shown: string[], hidden: string[]]>([
  ['is in stock', {}, ['(Rui / Labeo)', '₹320', 'Today', 'Choose'], ['Similar fishes']],
  ['has no price', { pricingInfo: { infoText: 'From', price: 0, unit: 'kg' } }, ['From /kg'], ['₹0']],
  [
    'has no slots left',
    { deliveryType: 'All_SLOTS_FULL', similarRMs: similar },
    ['Slots Unavailable', 'Today', 'Choose'],
    ['Similar fishes'],
  ],
  ['is sold out', { deliveryType: 'OOS' }, ['Out of Stock'], ['Today', 'Choose', 'Similar fishes']],
  ['lacks one cut', { variations: cuts('EXPRESS', 'OOS', 'EXPRESS') }, ['Out of stock'], []],
  ['lacks every cut', { variations: cuts('OOS', 'OOS') }, ['Cut 0'], ['Out of stock']],
])('a raw material that %s', (_, fields, shown, hidden) => {
  // The fields of a case replace those of `rohu` at the top level, so a `pricingInfo` has to be
  // given whole.
  render(<RMProductTile productData={{ ...rohu, ...fields }} />)
  shown.forEach((words) => expect(screen.queryAllByText(words)).not.toHaveLength(0))
  hidden.forEach((words) => expect(screen.queryByText(words)).toBeNull())
})

test('a sold-out one offers similar ones under its card', () => {
  render(<RMProductTile productData={{ ...rohu, deliveryType: 'OOS', similarRMs: similar }} />)
  expect(screen.queryByText('Katla')).toBeNull()
  fireEvent.press(screen.getByText('Similar fishes'))
  // `getByText` throws when nothing matches, which makes this line a check in itself.
  screen.getByText('Katla')
  fireEvent.press(screen.getByText('Similar fishes'))
  expect(screen.queryByText('Katla')).toBeNull()
})

test('one of which nothing is known', () => {
  render(<RMProductTile productData={{}} />)
  expect(screen.queryByText(/undefined|null|NaN/)).toBeNull()
})
