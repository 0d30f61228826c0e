import type { ImpressionType } from '../vocabulary'
import { getPosition, TrackedList, TrackedRow } from './TrackedList'
import { impressionListener } from '../trackedNode'

beforeEach(() => jest.useFakeTimers())

const rowOf = (list: TrackedList, key: string) => {
  const row = new TrackedRow(list, key, getPosition(0, {}))
  list.hold(row)
  return row
}

const pageWithRail = () => {
  const page = new TrackedList(undefined, 1000)
  const pageRow = rowOf(page, 'rail')
  const rail = new TrackedList(pageRow, 1000)
  pageRow.registerList(rail)
  return { page, rail }
}

const watch = (row: TrackedRow, policy: ImpressionType = 'defaultImpression') => {
  const send = jest.fn()
  let times = 0
  row.registerOnImpression(impressionListener(policy, row.list.level, () => ++times, send))
  return send
}

const showFor = (milliseconds: number, list: TrackedList, ...keys: string[]) => {
  list.show(keys)
  jest.advanceTimersByTime(milliseconds)
}

test('a row counts each time it has come into view, but not while it stays there', () => {
  const page = new TrackedList(undefined, 1000)
  const first = watch(rowOf(page, 'first'))
  const second = watch(rowOf(page, 'second'))
  showFor(1000, page, 'first')
  showFor(1000, page, 'first', 'second')
  showFor(1000, page, 'second')
  showFor(1000, page, 'first', 'second')
  expect(first).toHaveBeenCalledTimes(2)
  expect(second).toHaveBeenCalledTimes(1)
})

test('what flies past does not count, not even when it flies back', () => {
  const page = new TrackedList(undefined, 1000)
  const row = watch(rowOf(page, 'row'))
  showFor(600, page, 'row')
  showFor(300, page)
  showFor(900, page, 'row')
  showFor(2000, page)
  expect(row).not.toHaveBeenCalled()
})

test('a card of a rail counts only while the rail itself is in view', () => {
  const { page, rail } = pageWithRail()
  const card = watch(rowOf(rail, 'card'))

  showFor(1000, rail, 'card')
  expect(card).not.toHaveBeenCalled()
  showFor(1000, page, 'rail')
  expect(card).toHaveBeenCalledTimes(1)
  showFor(1000, page)
  showFor(1000, rail)
  showFor(1000, rail, 'card')
  expect(card).toHaveBeenCalledTimes(1)
})

test.each<[ImpressionType, number]>([
  ['defaultImpression', 4],
  ['singleImpression', 1],
  ['immediateImpression', 2],
  ['immediateImpressionBlockFirst', 1],
])('seen twice in its rail and brought back twice by the page, %s counts %i times', (policy, times) => {
  const { page, rail } = pageWithRail()
  const card = watch(rowOf(rail, 'card'), policy)

  showFor(1000, page, 'rail')
  for (const keys of [['card'], [], ['card']]) showFor(1000, rail, ...keys)
  for (const keys of [[], ['rail'], [], ['rail']]) showFor(1000, page, ...keys)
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
