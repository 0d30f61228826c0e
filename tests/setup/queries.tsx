import { notifyManager, QueryClient, QueryClientProvider, timeoutManager } from '@tanstack/react-query'
import { act } from '@testing-library/react-native'
import { type PropsWithChildren, useState } from 'react'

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

/** Gives what is drawn in it a query cache of its own. */
export function Queries({ children }: PropsWithChildren) {
  const [client] = useState(() => new QueryClient())
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>
}
