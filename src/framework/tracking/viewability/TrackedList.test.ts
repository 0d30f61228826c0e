import type { ImpressionType } from '../vocabulary'
import { getPosition } from './getPosition'
import { impressionListener } from './impressionListener'
import { TrackedList } from './TrackedList'
import { TrackedRow } from './TrackedRow'

const rowOf = (list: TrackedList, key: string) => {
  const row = new TrackedRow(list, key, getPosition(0, {}))
  list.hold(row)
  return row
}

const watch = (row: TrackedRow, policy: ImpressionType = 'defaultImpression') => {
  const send = jest.fn()
  row.registerOnImpression(impressionListener(policy, row.list.level, send))
  return send
}

test('a row counts each time it comes into view, but not while it stays there', () => {
  const page = new TrackedList()
  const first = watch(rowOf(page, 'first'))
  const second = watch(rowOf(page, 'second'))
  page.reportKeysInView(['first'])
  page.reportKeysInView(['first', 'second'])
  page.reportKeysInView(['second'])
  page.reportKeysInView(['first', 'second'])
  expect(first).toHaveBeenCalledTimes(2)
  expect(second).toHaveBeenCalledTimes(1)
})

test('a card of a rail counts only while the rail itself is in view', () => {
  const page = new TrackedList()
  const pageRow = rowOf(page, 'rail')
  const rail = new TrackedList(pageRow)
  pageRow.registerList(rail)
  const card = watch(rowOf(rail, 'card'))

  rail.reportKeysInView(['card'])
  expect(card).not.toHaveBeenCalled()
  page.reportKeysInView(['rail'])
  expect(card).toHaveBeenCalledTimes(1)
  page.reportKeysInView([])
  rail.reportKeysInView([])
  rail.reportKeysInView(['card'])
  expect(card).toHaveBeenCalledTimes(1)
})

test.each<[ImpressionType, number]>([
  ['defaultImpression', 4],
  ['singleImpression', 1],
  ['immediateImpression', 2],
  ['immediateImpressionBlockFirst', 1],
])('seen twice in its rail and brought back twice by the page, %s counts %i times', (policy, times) => {
  const page = new TrackedList()
  const pageRow = rowOf(page, 'rail')
  const rail = new TrackedList(pageRow)
  pageRow.registerList(rail)
  const card = watch(rowOf(rail, 'card'), policy)

  page.reportKeysInView(['rail'])
  rail.reportKeysInView(['card'])
  rail.reportKeysInView([])
  rail.reportKeysInView(['card'])
  for (const keys of [[], ['rail'], [], ['rail']]) page.reportKeysInView(keys)
  expect(card).toHaveBeenCalledTimes(times)
})

test.each([
  [{}, 3, [null, 3]],
  [{ horizontal: true }, 3, [3, null]],
  [{ numColumns: 2 }, 3, [1, 1]],
  [{ numColumns: 2 }, 2, [0, 1]],
  [{ numColumns: 2, horizontal: true }, 2, [1, 0]],
])('in a list with %j row %i stands at %j', (layout, index, [horizontalPosition, verticalPosition]) => {
  expect(getPosition(index, layout)).toEqual({ horizontalPosition, verticalPosition })
})
