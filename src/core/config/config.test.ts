import { act, renderHook } from '@testing-library/react-native'
import { pretendHost, startHost } from '@tests/setup/host'
import { getPlatformValues } from '../launch/PlatformValues'
import { ABManager } from './experiments'
import {
  countsAsOn,
  fetchRemoteConfigValueAsync,
  getCheckoutV3Status,
  RemoteConfig,
  useRemoteConfig,
} from './RemoteConfig'

const assign = (ABConfig: Record<string, { variant: string; config?: object }>) =>
  getPlatformValues().setValue({ ABConfig })

test('remote values arrive later, parsed on Android, and are no value where the host fails', async () => {
  startHost('android', { config: { flag: false, layout: { rows: 2 } } })
  expect(await fetchRemoteConfigValueAsync('flag')).toBe(false)
  expect(await fetchRemoteConfigValueAsync('layout')).toEqual({ rows: 2 })

  pretendHost.offer({ RemoteConfigModule: { getConfigValue: () => Promise.reject(new Error('offline')) } })
  const callback = jest.fn()
  RemoteConfig.getValue('flag', callback)
  expect(callback).not.toHaveBeenCalled()
  await new Promise(setImmediate)
  expect(callback).toHaveBeenCalledWith(undefined)
})

test('a read that the host fails at gives no value', () => {
  const fail = () => {
    throw new Error('offline')
  }
  pretendHost.offer({ RemoteConfigModule: { getConfigValueInSync: fail } })
  expect(RemoteConfig.getValueInSync('flag')).toBeUndefined()
  expect(RemoteConfig.getStringValueInSync('flag')).toBeUndefined()
})

test('the new checkout needs both the switch and the experiment', () => {
  startHost('android', { config: { android_checkout_v3_enable: true } })
  assign({ new_cartpage_product_card: { variant: 'control' } })
  expect(getCheckoutV3Status().isCheckoutV3Enable).toBe(false)
  assign({ new_cartpage_product_card: { variant: 'test' } })
  expect(getCheckoutV3Status().isCheckoutV3Enable).toBe(true)
})

test.each([
  ['rn_cart_with_nudge', true, true],
  ['rn_cart', true, false],
  ['control', false, false],
])('cart variant %s', (variant, isCart, isNudge) => {
  assign({ rn_cartpage: { variant } })
  expect([ABManager.isCartPageEnabled(), ABManager.isCartInfoNudgeEnabled()]).toEqual([isCart, isNudge])
})

test.each([
  ['is_rn_pdp_enabled', ['true', 'TRUE'], ['1', 'false', '']],
  ['is_vlp_addon_enabled', ['true', '1', '{"a":1}'], ['0', 'false', 'null', '']],
  ['enable_feature_liquidation', ['true', 'false'], ['']],
])('%s is on for %j and off for %j', (key, on, off) => {
  const isOnFor = (value: string) => {
    startHost('android', { config: { [key]: value } })
    return RemoteConfig.isOn(key)
  }
  expect(on.map(isOnFor)).not.toContain(false)
  expect([...off, undefined as never].map(isOnFor)).not.toContain(true)
})

test.each(['android', 'ios'] as const)('a value that the %s host delivers late counts', async (platform) => {
  startHost(platform)
  const module = { getConfigValue: async () => 1, getConfigValueInSync: () => undefined }
  pretendHost.offer({ RemoteConfigModule: module, RNHelperModuleIOS: module })
  const key = 'is_vlp_addon_enabled'
  const { result } = renderHook(() => useRemoteConfig([key], (valueOf) => countsAsOn(key, valueOf(key))))
  expect(result.current).toBe(false)
  await act(async () => {})
  expect(result.current).toBe(true)
})
