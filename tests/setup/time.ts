import { act } from '@testing-library/react-native'
import { wait } from '@/core/utils/timing'

/** Lets the time of the fake clock pass, and the pages follow. */
export const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

/** Does something, and lets what follows from it reach the pages. */
export const later = (run: () => void) =>
  act(async () => {
    run()
    for (let turn = 0; turn < 5; turn++) await wait(0)
  })
