import { act } from '@testing-library/react-native'

/** Lets the time of the fake clock pass, and the pages follow. */
export const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
