import { useEffect } from 'react'
import { host } from '../host/host'
import { NavigationService } from './NavigationService'

const handlers: (() => void)[] = []

const handleBackPress = () => {
  handlers.at(-1)?.()
  return true
}

/**
 * Handles the hardware back press while the caller is mounted: one step back, then the callback.
 * The root gives no callback and stands behind every page, also behind one that mounted before it.
 */
export function useBackHandler(callback?: () => void) {
  useEffect(() => {
    const handler = () => {
      NavigationService.goBack()
      callback?.()
    }
    if (callback) handlers.push(handler)
    else handlers.unshift(handler)
    const unsubscribe = host.onHardwareBack(handleBackPress)
    return () => {
      handlers.splice(handlers.indexOf(handler), 1)
      unsubscribe()
    }
  }, [callback])
}
