/*
 * Checks the text and list helpers, the timing helpers on a faked clock, and how pages learn that
 * another hub delivers. The hub tests need a started host and a hub set in the platform values
 * first, since the two are compared.
 */
import { act, renderHook } from '@testing-library/react-native'
import { pretendHost, startHost } from '@tests/setup/host'
import { hubIdUtils, useOnOtherHub } from '../launch/hubIdUtils'
import { getPlatformValues } from '../launch/PlatformValues'
import { getPageCount, pluralize } from './common'
import { convertStringToNumber, ifArrayIsParsable, isNumeric, replaceHtmlTag, withoutNulls } from './parsing'
import { debounce, throttle } from './timing'

test('reads numbers, lists and markup from text', () => {
  // Digits with at most a minus before them pass, leading zeros included; a point, a plus or a
  // space fails.
  expect(['-007', '1.5', '+1', ' 1', ''].map(isNumeric)).toEqual([true, false, false, false, false])
  expect(['abc', '', ' 2.5 '].map(convertStringToNumber)).toEqual([0, 0, 2.5])
  expect(ifArrayIsParsable('{"a":1}')).toEqual([])
  // The tag left open goes too, as the pattern takes the end of the text in place of its bracket.
  // Entities stay as they are.
  expect(replaceHtmlTag('in <b>30</b> minutes &amp; less <i')).toBe('in 30 minutes &amp; less ')
  expect([45, 40, 0].map((total) => getPageCount(total, 20))).toEqual([3, 2, 0])
  expect([undefined, 1, 2].map((count) => pluralize({ count, word: 'item' }))).toEqual([
    'items',
    'item',
    'items',
  ])
})

test('leaves out what a service has nothing to say about', () => {
  // Null goes from records and lists alike, while 0 and the empty name stay.
  const answer = { data: { rows: [{ id: 1, price: null }, null], layout: null, count: 0, name: '' } }
  expect(withoutNulls(answer)).toStrictEqual({ data: { rows: [{ id: 1 }], count: 0, name: '' } })
  expect(withoutNulls(null)).toBeUndefined()
})

describe('timing', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test("a debounced burst runs once, with the last call's arguments as a list", () => {
    const operation = jest.fn()
    const debounced = debounce<[string, number]>(operation)
    debounced('a', 1)
    jest.advanceTimersByTime(199)
    // Starts the 200 ms anew at 199, so the run comes at 399 and not at 200.
    debounced('b', 2)
    jest.advanceTimersByTime(199)
    expect(operation).not.toHaveBeenCalled()
    jest.advanceTimersByTime(1)
    // The outer list holds the calls, the next one a call's arguments, and the innermost is the
    // single list that debounce hands over.
    expect(operation.mock.calls).toEqual([[['b', 2]]])
  })

  test('a throttled burst runs at once and once more when its window closes', () => {
    const operation = jest.fn()
    const throttled = throttle(operation, 100)
    ;[1, 2, 3].forEach((value) => throttled(value))
    jest.advanceTimersByTime(100)
    // 1 ran at once; 3 took the place of 2 while the window was open.
    expect(operation.mock.calls).toEqual([[1], [3]])
  })
})

// The text '12' is the same hub as the number 12, and a host that names no hub calls nobody back.
test.each([
  ['12', 0],
  ['13', 1],
  [undefined, 0],
])('the host delivering from hub %s calls back %i times', async (hubId, times) => {
  startHost('android', { hubId })
  getPlatformValues().setValue({ hubId: 12 })
  const callback = jest.fn()
  await hubIdUtils.checkAndSetHubId(callback)
  expect(callback).toHaveBeenCalledTimes(times)
})

test('every open page learns once of the hub that delivers now', async () => {
  startHost('android', { hubId: '12' })
  getPlatformValues().setValue({ hubId: 12 })
  const listeners = [jest.fn(), jest.fn()]
  listeners.forEach((listener) => renderHook(() => useOnOtherHub(listener)))
  const appear = () => act(async () => pretendHost.lifecycle('onAppear'))
  await appear()
  listeners.forEach((listener) => expect(listener).not.toHaveBeenCalled())
  // The pages appear twice after this change, yet each listener hears of it only the first time.
  pretendHost.memory.hubId = '13'
  await appear()
  await appear()
  listeners.forEach((listener) => expect(listener).toHaveBeenCalledTimes(1))
})
