import { timeoutManager } from '@tanstack/react-query'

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
