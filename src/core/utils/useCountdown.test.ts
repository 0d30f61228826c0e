/*
 * Checks the countdown hook on a faked clock: rounding, the stop at zero, an app back from sleep
 * and a clock set back.
 */
import { act, renderHook } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { pass } from '@tests/setup/time'
import { MINUTE, SECOND, useCountdown } from './useCountdown'

beforeEach(() => jest.useFakeTimers())

test('minutes count down to the deadline and stop there', async () => {
  // 61 seconds are a little over one minute, which rounds up to 2; a second later exactly 1 is
  // left.
  const deadline = Date.now() + 61 * SECOND
  const { result } = renderHook(() => useCountdown(deadline, MINUTE))
  expect(result.current).toBe(2)
  await pass(SECOND)
  expect(result.current).toBe(1)
  await pass(MINUTE)
  expect(result.current).toBe(0)
  expect(jest.getTimerCount()).toBe(0)
})

test('an app that slept through its timers shows the right time when it is back', () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  const deadline = Date.now() + 30 * SECOND
  const { result } = renderHook(() => useCountdown(deadline))
  // Moves the clock without running any timer, as sleep does, so only the app state listener can
  // bring the new time.
  jest.setSystemTime(Date.now() + 20 * SECOND)
  act(() => listen.mock.lastCall![1]('active'))
  expect(result.current).toBe(10)
})

test('a wait does not grow when the clock is set back', async () => {
  const deadline = Date.now() + 30 * SECOND
  const { result } = renderHook(() => useCountdown(deadline, SECOND, 30))
  expect(result.current).toBe(30)
  // An hour back leaves 3,630 seconds, more than the 30 allowed, so the wait counts as over.
  jest.setSystemTime(Date.now() - 60 * MINUTE)
  await pass(SECOND)
  expect(result.current).toBe(0)
})

test('no deadline leaves nothing to wait for', () => {
  expect(renderHook(() => useCountdown(Date.parse(''))).result.current).toBe(0)
})
