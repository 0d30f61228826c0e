import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

export const SECOND = 1000
export const MINUTE = 60 * SECOND

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** Seconds as a clock shows them: "01:05". */
export const getFormattedTime = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`

/**
 * How many of the unit are left until a deadline, the one under way counted whole; 0 once it has passed.
 * Goes by the clock, so it is right again as soon as a sleeping app comes back. Where a wait is known to have been
 * no longer than `longest`, one that seems to be is over: the clock has been set back.
 */
export function useCountdown(deadline: number, unit = SECOND, longest = Infinity) {
  function read() {
    const left = (deadline - Date.now()) / unit
    return left > 0 && left <= longest ? Math.ceil(left) : 0
  }

  function follow(onTick: () => void) {
    let timer: ReturnType<typeof setTimeout> | undefined
    const tick = () => {
      onTick()
      clearTimeout(timer)
      const left = deadline - Date.now()
      if (left > 0) timer = setTimeout(tick, left % unit || unit)
    }
    tick()
    const subscription = AppState.addEventListener('change', tick)
    return () => {
      clearTimeout(timer)
      subscription.remove()
    }
  }

  return useSyncExternalStore(follow, read)
}
