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
 * Goes by the clock, so it is right again as soon as a sleeping app comes back.
 */
export function useCountdown(deadline: number, unit = SECOND) {
  const read = () => Math.max(0, Math.ceil((deadline - Date.now()) / unit)) || 0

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
