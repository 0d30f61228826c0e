/*
 * Checks the text of the price line from end to end: each case starts as the service's own
 * product, goes through toSearchProduct and is rendered, and the visible words are joined into one
 * string. Comparing that string covers the order of the parts as well as which of them are left
 * out.
 */
import { render, screen } from '@testing-library/react-native'
import { toSearchProduct } from '../../data/searchResults'
import { PriceLine } from './PriceLine'

/**
 * Taken from the converter's parameter, so the cases follow any change in the shape it accepts.
 */
type ServerProduct = Parameters<typeof toSearchProduct>[0]

/** All that the line says, in order. */
function wordsOf(product: ServerProduct) {
  // The query form returns an empty list when nothing matches, which the case without any text
  // needs. Children such as 20 and "% off" arrive as an array, so they are joined first.
  render(<PriceLine product={toSearchProduct(product)} />)
  return screen
    .queryAllByText(/./)
    .map(({ props }) => [props.children].flat().join(''))
    .join(' ')
}

const weight = { netWeight: '500', unit: 'g', pieces: '4-6' }
/**
 * The price is a string with a half in it on purpose: it has to come out as ₹160.
 */
const discounted = { basePrice: 200, discountedPrice: '159.5', discountPercentage: 20 }
/**
 * Carries no discount of its own, so the labelled case shows no percentage although the product
 * has 20.
 */
const labelled = {
  pricingMessaging: true,
  pricingMessagingData: { label: 'Today only', price: 150, mrp: 200 },
}

test.each<[string, ServerProduct, string]>([
  ['a discount', { weightAndPieces: weight, ...discounted }, '500 g ₹160 ₹200 20% off'],
  ['a combo', { weightAndPieces: weight, isCombo: 1, discountedPrice: 99 }, 'COMBO ₹99'],
  ['pieces alone', { weightAndPieces: { pieces: '4-6' }, discountedPrice: 99 }, '4-6 Pcs ₹99'],
  ['no discount', { ...discounted, discountPercentage: 0 }, '₹160'],
  ['a rise', { basePrice: 100, discountedPrice: 110, discountPercentage: -10 }, '₹110 ₹100'],
  ['only a base price', { basePrice: 200 }, '₹200'],
  ['half a weight and no price', { weightAndPieces: { unit: 'g' } }, ''],
  ['a label', { ...discounted, ...labelled }, '₹150 ₹200 Today only'],
  ['a label that is off', { ...discounted, ...labelled, pricingMessaging: false }, '₹160 ₹200 20% off'],
])('a result with %s', (_, product, words) => {
  expect(wordsOf(product)).toBe(words)
})
