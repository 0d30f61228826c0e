import { host } from '../host/host'
import { getPlatformValues } from '../launch/PlatformValues'
import { notify } from '../reporting/notify'
import { hostScreens } from '../screens/hostScreens'

/** Asks a guest to sign in with the host app. True when the customer is known, with a current customer key. */
export async function ensureSignedIn() {
  const isSignedIn = getPlatformValues().isUserLoggedIn() || (await signIn())
  if (isSignedIn) {
    getPlatformValues().setCutomerKey()
    getPlatformValues().setLoginStatus(true)
  }
  return isSignedIn
}

async function signIn() {
  const asking = hostScreens.inFront
  try {
    const isSignedIn = Boolean(await host.openLogin())
    // The host answers just before it shows the page again that has asked.
    hostScreens.bringToFront(asking)
    return isSignedIn
  } catch (error) {
    notify(error)
    return false
  }
}
