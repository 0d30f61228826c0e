import { act, renderHook } from '@testing-library/react-native'
import { pretendHost, startHost } from '@tests/setup/host'
import type { LaunchProperties } from './LaunchProperties'
import { getPlatformValues } from './PlatformValues'
import { toPlatformRecord, useSetPlatformValues } from './useSetPlatformValues'

const launch: LaunchProperties = {
  data: {
    env: 'QA',
    customerKey: 'NA',
    guestKey: 'guest-1',
    isUserLoggedIn: 'true',
    previousPageSource: 'home',
    previousPageSourceInfo: 'banner',
  },
  previousPageSource: 'search',
  eventBusProperties: { cartId: 'android-cart', buildVersion: 812 },
  eventbusEventProps: { cartId: 'ios-cart', buildVersion: 812 },
  isFullscreen: true,
  ab_experiment_details: {
    good: { variant: 'test', config: '{"size":2,"sections":[null]}' },
    broken: { variant: 'test', config: '{size' },
  },
}

test('reads the launch as the Android host writes it', () => {
  expect(toPlatformRecord(launch)).toMatchObject({
    isUserLoggedIn: true,
    previousPageSource: 'home',
    cartId: 'android-cart',
    buildVersion: 812,
    isFullscreen: true,
    newScreen: 'home',
    newScreenInfo: { legacyEventSourceInfo: 'banner' },
    ABConfig: {
      good: { variant: 'test', config: { size: 2, sections: [] } },
      broken: { variant: 'test', config: {} },
    },
  })
  expect(toPlatformRecord({ ...launch, data: { isUserLoggedIn: 'True' } }).isUserLoggedIn).toBe(false)
})

test('reads the launch as the iOS host writes it', () => {
  startHost('ios')
  const record = toPlatformRecord(launch)
  expect(record).toMatchObject({ previousPageSource: 'search', cartId: 'ios-cart', buildVersion: 0 })
  expect(record.isUserLoggedIn).toBeUndefined()
  expect(record.isFullscreen).toBeUndefined()
  expect(record.ABConfig).toBe(launch.ab_experiment_details)
})

test('follows a login: the customer key takes the place of the guest key', () => {
  startHost('android', { customerId: 'customer-9' })
  renderHook(() => useSetPlatformValues(launch))
  expect(getPlatformValues().getCutomerKey()).toBe('guest-1')

  act(() => pretendHost.emit('onUserLoggedIn', { is_logged_in: true }))
  expect(getPlatformValues().isUserLoggedIn()).toBe(true)
  expect(getPlatformValues().getCutomerKey()).toBe('customer-9')
})

test('what a customer was known by goes with them', () => {
  renderHook(() =>
    useSetPlatformValues({
      data: { ...launch.data, customerKey: 'customer-9', phone: '9876543210', authToken: 'secret' },
    }),
  )
  act(() => pretendHost.emit('onUserLoggedOut', { is_logged_in: false }))
  expect(JSON.stringify(getPlatformValues().getAllValues())).not.toMatch(/customer-9|9876543210|secret/)
})
