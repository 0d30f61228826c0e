import { startHost } from '@tests/setup/host'
import type { LaunchProperties } from './LaunchProperties'
import { toPlatformRecord } from './useSetPlatformValues'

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
