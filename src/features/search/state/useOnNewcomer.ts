import { useEffect, useEffectEvent } from 'react'
import { NativeEventListener } from '@/core/host/events'
import { useOnOtherHub } from '@/core/launch/hubIdUtils'

/** Calls back when the page has become somebody else's: after a logout, and where another hub delivers now. */
export function useOnNewcomer(listener: () => void) {
  const tell = useEffectEvent(listener)
  useOnOtherHub(listener)
  useEffect(
    () =>
      NativeEventListener.addUserLoggedOutListner((isLoggedIn) => {
        if (!isLoggedIn) tell()
      }),
    [],
  )
}
