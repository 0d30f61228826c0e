import { renderHook } from '@testing-library/react-native'
import { pass } from '@tests/setup/time'
import { useRowsInTurn } from './useRowsInTurn'

beforeEach(() => {
  jest.useFakeTimers()
  global.requestIdleCallback = ((run: () => void) => setTimeout(run, 10)) as never
  global.cancelIdleCallback = clearTimeout as never
})
afterEach(() => jest.useRealTimers())

test('the other rows wait for what the first screen still loads, but not for good', async () => {
  const { result, rerender } = renderHook((isLoading: boolean) => useRowsInTurn(4, 2, isLoading), {
    initialProps: true,
  })
  await pass(500)
  expect(result.current).toBe(2)
  rerender(false)
  await pass(100)
  expect(result.current).toBe(3)

  const { result: stuck } = renderHook(() => useRowsInTurn(4, 2, true))
  await pass(1100)
  expect(stuck.current).toBe(3)
})
