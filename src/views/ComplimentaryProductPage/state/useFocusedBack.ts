import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { host } from '@/core/host/host'

/** Takes the hardware back press while the screen is in front. */
export function useFocusedBack(listener: () => void) {
  const isFocused = useIsFocused()
  const notify = useEffectEvent(listener)
  useEffect(() => {
    if (!isFocused) return
    return host.onHardwareBack(() => {
      notify()
      return true
    })
  }, [isFocused])
}
