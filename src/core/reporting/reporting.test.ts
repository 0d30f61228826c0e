import { renderHook } from '@testing-library/react-native'
import { pretendHost, startHost } from '@tests/setup/host'
import { getPlatformValues } from '../launch/PlatformValues'
import { HostScreen } from '../screens/HostScreen'
import { reporter } from './reporter'
import { onError, SentryService, useSentry } from './SentryService'

test('remote settings replace the defaults whole, and only when they can be read', () => {
  startHost('android', { config: { sentryStatic: {} } })
  expect(SentryService.getStaticInstance()).toEqual({})
  startHost('android', { config: { sentryStatic: 'oops' } })
  expect(SentryService.getStaticInstance()).toMatchObject({ tracesSampleRate: 1, sendDefaultPii: true })
})

test('native crashes are left to the host app, all others carry the bundle version', () => {
  const addMetadata = jest.fn()
  expect(onError({ errors: [{ type: 'native' }, { type: 'js' }], addMetadata })).toBe(false)
  expect(onError({ errors: [{ type: 'js' }], addMetadata })).toBe(true)
  expect(addMetadata).toHaveBeenCalledWith('bundle_version', { version: expect.stringMatching(/^\d+\./) })
})

test('reports say who the customer is, never with their token, and anew when the screen shows again or the customer is another', () => {
  const identify = jest.spyOn(reporter, 'identify').mockImplementation(() => {})
  getPlatformValues().setValue({
    env: 'Dev2',
    authToken: 'secret',
    customerKey: 'NA',
    guestKey: 'guest-1',
  })
  renderHook(() => useSentry(), { wrapper: HostScreen })
  expect(identify).toHaveBeenCalledWith({
    environment: 'production',
    userId: 'guest-1',
    context: expect.not.objectContaining({ authToken: expect.anything() }),
  })
  getPlatformValues().setValue({ env: 'QA', customerKey: 'customer-1' })
  pretendHost.lifecycle('onAppear')
  expect(identify).toHaveBeenLastCalledWith(
    expect.objectContaining({ environment: 'development', userId: 'customer-1' }),
  )
  pretendHost.memory.customerId = 'customer-2'
  getPlatformValues().setCutomerKey()
  expect(identify).toHaveBeenLastCalledWith(expect.objectContaining({ userId: 'customer-2' }))
})
