import { useEffect, useEffectEvent } from 'react'
import { NativeEventListener } from '@/core/host/events'
import { hubIdUtils } from '@/core/launch/hubIdUtils'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { useOnAppear } from '@/core/launch/useScreenLifecycle'

/** Calls back when the page has become somebody else's: after a logout, and where another hub delivers now. */
export function useOnNewcomer(listener: () => void) {
  const tell = useEffectEvent(listener)
  useOnAppear(() => void hubIdUtils.checkAndSetHubId(listener))
  useEffect(
    () =>
      NativeEventListener.addUserLoggedOutListner((isLoggedIn) => {
        if (isLoggedIn) return
        forgetCustomer()
        tell()
      }),
    [],
  )
}

/** The guest who follows has a cart and searches of their own. */
function forgetCustomer() {
  const values = getPlatformValues()
  values.setValue({ ...values.getAllValues(), isUserLoggedIn: false, customerKey: '' })
  values.tellCustomer()
}
