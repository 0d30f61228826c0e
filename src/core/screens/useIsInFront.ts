import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useRef } from 'react'
import { LifecycleState } from '../host/types'
import { useScreenLifecycle } from './HostScreen'

/** Tells whether the customer has stayed with the page, for what would open another after a long wait. */
export function useIsInFront() {
  const navigation = use(NavigationContext)
  const isShown = useRef(false)
  useEffect(() => {
    isShown.current = true
    return () => {
      isShown.current = false
    }
  }, [])
  useScreenLifecycle((state) => {
    if (state === LifecycleState.onAppear) isShown.current = true
    if (state === LifecycleState.onDisappear) isShown.current = false
  })
  return () => isShown.current && (navigation?.isFocused() ?? true)
}
