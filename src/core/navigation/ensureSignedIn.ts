import { getPlatformValues } from '../launch/PlatformValues'
import { notify } from '../reporting/notify'
import { NavigationModule } from './NavigationModule'

/** Asks a guest to sign in with the host app. True when the customer is known, with a current customer key. */
export async function ensureSignedIn() {
  const isSignedIn = getPlatformValues().isUserLoggedIn() || (await signIn())
  if (isSignedIn) getPlatformValues().setCutomerKey()
  return isSignedIn
}

async function signIn() {
  try {
    return Boolean(await NavigationModule.navigateToLogin())
  } catch (error) {
    notify(error)
    return false
  }
}
