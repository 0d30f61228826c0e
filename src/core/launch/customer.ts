import { useState, useSyncExternalStore } from 'react'
import { NativeEventListener } from '../host/events'
import { host } from '../host/host'
import { useOnChange } from '../utils/useOnChange'
import { getPlatformValues } from './PlatformValues'

const values = getPlatformValues()
const useFollowed = <Value>(read: () => Value) => useSyncExternalStore(values.subscribeToCustomer, read)

/** The customer's key, or the guest's. */
export const useCustomerKey = () => useFollowed(() => values.getCutomerKey())

export const useIsSignedIn = () => useFollowed(() => Boolean(values.isUserLoggedIn()))

/** Runs when the customer before has gone. A guest who signs in is still the same person. */
export const useOnNewcomer = (listener: () => void) =>
  useOnChange(
    useFollowed(() => values.getKnownCustomer()),
    (_, former) => former && listener(),
  )

/** Another key for each newcomer, for what must start afresh for them. */
export function useNewcomerKey() {
  const [newcomers, setNewcomers] = useState(0)
  useOnNewcomer(() => setNewcomers((count) => count + 1))
  return newcomers
}

/** Whether the page still has the customer who opened it or, where a guest did, the first who signed in on it. */
export function useIsOwnerHere() {
  const customer = useFollowed(() => values.getKnownCustomer())
  const [owner, setOwner] = useState(customer)
  if (!owner && customer) setOwner(customer)
  return !owner || owner === customer
}

/** Follows what the host app says of sign-ins, whichever pages are open. */
export function followSignIns() {
  const stops = [
    NativeEventListener.addUserLoggedInListner((isLoggedIn) => {
      values.setCutomerKey()
      values.setLoginStatus(isLoggedIn)
    }),
    NativeEventListener.addUserLoggedOutListner((isLoggedIn) => {
      if (!isLoggedIn) signOut()
    }),
  ]
  return () => stops.forEach((stop) => stop())
}

/** The guest who follows has a cart and searches of their own, under a key that the launch may not have known. */
function signOut() {
  const change = (guest: object) => {
    values.setValue({ ...values.getAllValues(), ...guest })
    values.tellCustomer()
  }
  change({ isUserLoggedIn: false, customerKey: '', phone: undefined, authToken: undefined })
  host.getCustomerAndGuestId().then(
    ([, guestKey]) => guestKey && change({ guestKey: String(guestKey) }),
    () => {},
  )
}
