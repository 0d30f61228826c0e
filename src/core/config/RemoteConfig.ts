import { host } from '../host/host'
import { jsonIfParsable, stringToBoolean } from '../utils/parsing'
import { ABManager } from './experiments'
import { RemoteConfigKeys } from './RemoteConfigKeys'

export const RemoteConfig = {
  keys: RemoteConfigKeys,

  /** Calls back later, never during this call, with no value where the host has none. */
  getValue(key: string, callback: (value: any) => void) {
    void fetchValue(key).then(callback)
  },
  getValueInSync: (key: string): any => valueOrNone(() => host.getConfigNow(key)),
  getStringValueInSync: (key: string) => valueOrNone(() => host.getConfigTextNow(key)),

  isOn: (key: string) => stringToBoolean(RemoteConfig.getStringValueInSync(key)),

  /** A record that is stored as JSON text. */
  getRecord(key: string): any {
    const text = RemoteConfig.getStringValueInSync(key)
    return text ? jsonIfParsable(text) : undefined
  },
}

/** A read that fails in the host gives no value, like a key that it doesn't know. */
function valueOrNone<Value>(read: () => Value) {
  try {
    return read()
  } catch {
    return undefined
  }
}

const fetchValue = (key: string): Promise<any> => host.getConfig(key).catch(() => undefined)

export async function fetchRemoteConfigValueAsync(key: string): Promise<any> {
  const value = await fetchValue(key)
  return host.platform === 'android' ? jsonIfParsable(value) : value
}

export const getCheckoutV3Status = () => ({
  isCheckoutV3Enable:
    Boolean(RemoteConfig.getValueInSync(RemoteConfigKeys.android_checkout_v3_enable)) &&
    ABManager.getABConfig('new_cartpage_product_card')?.variant === 'test',
})

/** Whether customers get the ready-to-cook journey. */
export const getRTCEnabledStatus = () =>
  RemoteConfig.isOn(RemoteConfigKeys.va_discovery_enabled) && ABManager.isRTCEnabled()
