import { notifyManager, QueryClientProvider, timeoutManager } from '@tanstack/react-query'
import { act } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { queryClient } from '@/core/requests/queryClient'

// A query cache forgets after minutes. Its timers must not keep a finished test run waiting.
timeoutManager.setTimeoutProvider({
  setTimeout: (callback, delay) => {
    const timer = setTimeout(callback, delay)
    if (typeof timer === 'object') timer.unref?.()
    return timer
  },
  clearTimeout: (timer) => clearTimeout(timer),
  setInterval: (callback, delay) => setInterval(callback, delay),
  clearInterval: (timer) => clearInterval(timer),
})

notifyManager.setBatchNotifyFunction((notify) => act(notify))

beforeEach(() => queryClient.clear())

export const Queries = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)
