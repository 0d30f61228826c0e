import { useEffect, useEffectEvent } from 'react'
import { NativeEventListener } from '@/core/host/events'
import { host } from '@/core/host/host'
import { useOnOtherHub } from '@/core/launch/hubIdUtils'
import { getPlatformValues } from '@/core/launch/PlatformValues'

/** Calls back when the page has become somebody else's: after a logout, and where another hub delivers now. */
export function useOnNewcomer(listener: () => void) {
  const tell = useEffectEvent(listener)
  useOnOtherHub(listener)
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

/** The guest who follows has a cart and searches of their own, under a key that the launch may not have known. */
function forgetCustomer() {
  const values = getPlatformValues()
  const change = (guest: object) => {
    values.setValue({ ...values.getAllValues(), ...guest })
    values.tellCustomer()
  }
  change({ isUserLoggedIn: false, customerKey: '' })
  host.getCustomerAndGuestId().then(
    ([, guestKey]) => guestKey && change({ guestKey }),
    () => {},
  )
}
