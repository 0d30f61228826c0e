import { useNetInfo } from '@react-native-community/netinfo'
import { useEffect, useEffectEvent, useRef } from 'react'

/** Runs when a connection that was lost is back. */
export function useOnReconnect(run: () => void) {
  const { isConnected, isInternetReachable } = useNetInfo()
  const wasLost = useRef(false)
  const onReconnect = useEffectEvent(run)

  useEffect(() => {
    if (isConnected === false) wasLost.current = true
    if (!wasLost.current || !isConnected || !isInternetReachable) return
    wasLost.current = false
    onReconnect()
  }, [isConnected, isInternetReachable])
}
