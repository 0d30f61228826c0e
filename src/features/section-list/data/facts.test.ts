/*
 * Checks the facts a card tells, the labels an experiment puts in their place, and the rank of
 * spice levels. The card switches come from the real page kinds, so a change to their defaults
 * shows up here as well.
 */
import { factsOf, getSpiceIndexValue } from './facts'
import { pageKindOf } from './pageKind'
import type { ColumnHeaders, VLPVariant } from './records'

const weight = (min: number | undefined, uom: string) => ({ value: { min }, uom })

const variant: VLPVariant = {
  grossWeight: weight(600, 'g'),
  netWeight: weight(500, 'g'),
  noOfPieces: { min: 2, max: 4 },
  cookingTime: { value: { min: 8, max: 10 }, uom: 'mins' },
}

const fish = { grossWeightHeader: 'Gross', netWeightHeader: 'Net', piecesHeader: 'Pieces' }
const dish = { cookingTimeHeader: 'Time', netWeightHeader: 'Net', piecesHeader: 'Pieces' }

// The fifth row has no net amount, so the gross 600 g stands in under "Net", written without a
// space. The seventh lacks it too, but has the full headers, and there the net fact is simply left
// out.
test.each<[string, string[], VLPVariant, ColumnHeaders, object]>([
  ['fish', ['Gross: 600 g', 'Net: 500 g', 'Pieces: 2-4'], variant, fish, {}],
  ['dish', ['Net: 500 g', 'Pieces: 2-4'], variant, fish, {}],
  ['dish', ['Net: 500 g', 'Pieces: 2-4', 'Time: 8-10 mins'], variant, dish, { isCookingTime: true }],
  ['fish', ['Net: 500g', ': 2-4'], variant, { netWeightHeader: 'Net' }, {}],
  [
    'fish',
    ['Net: 600g'],
    { ...variant, netWeight: weight(undefined, 'g'), noOfPieces: undefined },
    { netWeightHeader: 'Net' },
    {},
  ],
  ['fish', ['Gross: 600 g', 'Net: 500 g'], { ...variant, noOfPieces: undefined }, fish, {}],
  ['fish', ['Gross: 600 g', 'Pieces: 2-4'], { ...variant, netWeight: weight(undefined, 'g') }, fish, {}],
  ['fish', [], variant, { piecesHeader: 'Pieces' }, {}],
])('the card of a %s tells %j', (kind, expected, product, headers, switches) => {
  const { cardSwitches } = pageKindOf(kind === 'dish' ? 'rtc' : 'rm', false)
  // The row's switches are spread last, so they can turn on cooking time, which is off by default
  // for both kinds.
  const facts = factsOf(product, headers, {}, { ...cardSwitches, ...switches })
  expect(facts.map(({ title, value }) => `${title}: ${value}`)).toEqual(expected)
})

test('an experiment words the facts anew', () => {
  const [gross] = factsOf(variant, fish, { GrossWeightLabel: 'Before' }, pageKindOf('rm', false).cardSwitches)
  expect(gross).toEqual({ title: 'Before', value: '600 g' })
})

test('only known levels of spice have a rank', () => {
  expect(['Mild', 'Medium', 'Hot', 'Extra', undefined].map(getSpiceIndexValue)).toEqual([1, 2, 3, null, null])
})
