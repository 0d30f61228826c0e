import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { NativeEventListener } from '@/core/host/events'
import { useOnAppear } from '@/core/screens/HostScreen'
import { subscribeToLateChanges } from '@/shop/cart/changes'

/** The cart can have changed whenever the customer was elsewhere, and when the host app says so, or a slow change has ended. */
export function useCheckoutListners(reload: () => void) {
  const notify = useEffectEvent(reload)
  useOnAppear(reload)
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') notify()
    })
    return () => subscription.remove()
  }, [])
  useEffect(() => NativeEventListener.onCartReload(() => notify()), [])
  useEffect(() => subscribeToLateChanges(() => notify()), [])
}
