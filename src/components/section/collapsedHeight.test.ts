import { collapsedHeight } from './collapsedHeight'

test.each([
  ['nothing, where nothing is to be previewed', undefined, 0],
  ['its only row', { count: 1, soldOutCount: 0 }, 141],
  ['the one row that can be bought, and a strip of the next', { count: 3, soldOutCount: 2 }, 184],
  ['most of a row that is sold out like all others', { count: 3, soldOutCount: 3 }, 100],
  ['a row and most of the next', { count: 3, soldOutCount: 1 }, 209],
])('a collapsed section shows %s', (_, preview, height) => {
  expect(collapsedHeight(109, preview)).toBeCloseTo(height)
})
