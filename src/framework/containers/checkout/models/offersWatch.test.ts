/*
 * Feeds the watch one view after another, given as indexes into `rows`, and checks just its last
 * answer. An empty view, as between two rows, keeps the answer before it.
 */
import { createOffersWatch } from './offersWatch'

const rows = ['cartAndShipments', 'offersAndBenefits', 'billSummary']

test.each([
  ['not yet seen', [[0]], false],
  ['wholly in sight', [[0], [0, 1]], true],
  ['left above', [[0, 1], [2]], true],
  ['left below', [[0, 1], [0]], false],
  ['between two rows', [[0, 1], []], true],
])('offers that are %s', (_, views, arePassed) => {
  const onChange = jest.fn()
  const watch = createOffersWatch(onChange)
  for (const view of views)
    watch(
      rows,
      view.map((index) => rows[index]!),
    )
  expect(onChange).toHaveBeenLastCalledWith(arePassed)
})
