import { host } from '@/core/host/host'
import { loginPageName, otpPageName } from '../analytics/signInEvents'
import type { SignInResult } from './signInService'

/** The ways in which signing in ends. The host takes over from there, and nothing of it is kept here. */
export const handOff = {
  skipped: () => finish(loginPageName, '', '', null),
  byTruecaller: (loginData: string) => finish(loginPageName, 'truecaller', loginData, null),
  byCode: (result: SignInResult) => finish(otpPageName, '', result.data, result),
}

function finish(source: string, sourceInfo: string, loginData: unknown, login: object | null) {
  host.finishSignIn({
    params: { previousPageSource: source, previousPageSourceInfo: sourceInfo, loginData },
    login,
  })
}
