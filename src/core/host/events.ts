import { host } from './host'

export { LifecycleState } from './types'

export const NativeEventName = { optReceived: 'onOtpReceived' } as const

type Listener = (value: any) => void

const eventBody = (name: string) => (listener: Listener) => host.onEvent(name, listener)

/** The Android host wraps the value of some events in a record, the iOS host sends it bare. */
const eventField = (name: string, androidField: string) => (listener: Listener) =>
  host.onEvent(name, (body) => listener(host.platform === 'android' ? body?.[androidField] : body))

export const NativeEventListener = {
  addUserLoggedInListner: eventField('onUserLoggedIn', 'is_logged_in'),
  addUserLoggedOutListner: eventField('onUserLoggedOut', 'is_logged_in'),
  addViewDidAppearListner: eventBody('viewDidAppear'),
  addEventListner: (name: string, listener: Listener) => host.onEvent(name, listener),
  bottomSheetInetractionDone: eventField('BottomSheetInteractionDone', 'NpsResultSuccess'),
  trueCallerBottomSheetClosed: eventField('TrueCallerBottomSheetInteractionDone', 'ApiCallInitiated'),
  onCartReload: eventBody('reloadRNCart'),
}
