import { NavigationContext } from '@react-navigation/native'
import { createContext, use, useState, useSyncExternalStore } from 'react'
import { AppState } from 'react-native'
import { LifecycleState } from '../host/types'
import { useScreenLifecycle } from './HostScreen'

function followApp(changed: () => void) {
  const subscription = AppState.addEventListener('change', changed)
  return () => subscription.remove()
}

/** True for what stands where the page itself covers it. */
export const CoveredContext = createContext(false)

/** Whether the customer can see the caller's page: no other route, host screen or app is over it. */
export function usePageInSight() {
  const navigation = use(NavigationContext)
  const isCovered = use(CoveredContext)
  const [isHostScreenShown, setIsHostScreenShown] = useState(true)

  const isAppOpen = useSyncExternalStore(followApp, () => AppState.currentState !== 'background')
  const isRouteInFront = useSyncExternalStore(
    (changed) => {
      const stops = [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)]
      return () => stops.forEach((stop) => stop?.())
    },
    () => navigation?.isFocused() ?? true,
  )
  useScreenLifecycle((state) => {
    if (state === LifecycleState.onAppear) setIsHostScreenShown(true)
    if (state === LifecycleState.onDisappear) setIsHostScreenShown(false)
  })

  return !isCovered && isAppOpen && isRouteInFront && isHostScreenShown
}
