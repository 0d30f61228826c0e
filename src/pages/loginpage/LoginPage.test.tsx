/*
 * Runs the login page inside a real navigator and checks what leaves it: request bodies, host
 * calls, analytics events and the current route. The backend is the `service` mock behind a fake
 * `fetch`, and the host is a pretend one that can offer Truecaller and emit events. Timers are
 * fake, so a test moves time on with `pass`; most cases are about an answer that arrives after the
 * customer has done something else.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { ActivityIndicator } from 'react-native'
import { Toast } from '@/components/toast/Toast'
import { ToastService } from '@/components/toast/ToastService'
import type { HostPlatform } from '@/core/host/types'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { NavigationService } from '@/core/navigation/NavigationService'
import { reporter } from '@/core/reporting/reporter'
import { wait } from '@/core/utils/timing'
import { hostCalls, pretendHost, sentEvents, startHost } from '@tests/setup/host'
import { pass } from '@tests/setup/time'
import { LoginPage } from './LoginPage'

const Stack = createNativeStackNavigator()
const NextPage = () => null
const service = jest.fn()

// The reset also drops replies queued by an earlier test. `service` gets the parsed request body
// and its return value becomes the JSON response, so a test can set replies as plain objects.
beforeEach(() => {
  jest.useFakeTimers()
  getPlatformValues().setValue({ env: 'QA' })
  service.mockReset().mockResolvedValue({ status: 'success' })
  global.fetch = jest.fn(async (_, { body }) => Response.json(await service(JSON.parse(body)))) as jest.Mock
})

async function open(params: object = {}) {
  render(
    <NavigationContainer ref={NavigationService.ref}>
      <Stack.Navigator>
        <Stack.Screen name="LoginScreen" component={LoginPage} initialParams={params} />
        <Stack.Screen name="OtpScreen" component={NextPage} />
      </Stack.Navigator>
      <Toast />
    </NavigationContainer>,
  )
  await pass(0)
}
/**
 * Drops the first argument, the name of the activity, and keeps the context handed over.
 */
const sentOver = () => hostCalls('openActivity').map(([, context]) => context)
const pageViews = () =>
  sentEvents()
    .filter(({ eventType }) => eventType === 'PAGE_VIEWED')
    .map(({ source, sourceType, sourceInfo }) => [source, sourceType, sourceInfo])

async function getOtp() {
  await userEvent.press(screen.getByText('Get OTP'))
  await pass(0)
}

// Covers the whole way to the code page: short input, a demanded check, a second request with the
// token, and the return.
test('only ten digits are sent, with the token of the last passed check from then on', async () => {
  await open()
  const field = screen.getByLabelText('Mobile number')
  fireEvent.changeText(field, '987654321')
  await getOtp()
  // Ten characters, but one is a plus sign: the field is expected to keep its former value.
  fireEvent.changeText(field, '+919876543')
  expect(field).toHaveProp('value', '987654321')
  expect(service).not.toHaveBeenCalled()

  // Applies to one request. The next falls back to the default success from `beforeEach`.
  service.mockResolvedValueOnce({ status: 'error', is_captcha_required: true, message: 'Check first' })
  fireEvent.changeText(field, '9876543210')
  await getOtp()
  expect(screen.queryByText('Check first')).toBeNull()
  const check = screen.UNSAFE_getByType('WebView' as never)
  // Stands in for the page inside the web view, which reports a passed check as a JSON message.
  fireEvent(check, 'message', { nativeEvent: { data: '{"type":"verify","token":"passed"}' } })
  await getOtp()
  expect(service.mock.calls.map(([body]) => body)).toEqual(
    ['', 'passed'].map((captcha_token) => ({
      phone: '9876543210',
      captcha_token,
      customer_key: 'customer-1',
    })),
  )
  expect(NavigationService.ref.getCurrentRoute()).toMatchObject({
    name: 'OtpScreen',
    params: { phoneNumber: '9876543210', otpSendCount: 1 },
  })
  // Coming back counts as a second view. A code has been sent by then, so its source is
  // 'verifyotp' and no longer 'onboardingvideo'.
  act(() => NavigationService.goBack())
  expect(pageViews()).toEqual([
    ['onboardingvideo', 'previouspage', 'NA'],
    ['verifyotp', 'click', 'NA'],
  ])
})

const offerTruecaller = (authenticate: () => Promise<string>) =>
  pretendHost.offer({ TruecallerAuthModule: { authenticate } })

// Login data need not be JSON. The first row names a new customer, which gives SIGNEDUP with the
// id 'c-9'; 'a token' names nobody, which gives SIGNEDIN without an id. Either way the host gets
// the raw text, and nothing is reported as an error.
test.each([
  ['{"data":{"new_customer":true,"customer_key":"c-9"}}', 'SIGNEDUP', 'c-9'],
  ['a token', 'SIGNEDIN', undefined],
])('the host takes over who signed in through Truecaller with %s', async (loginData, eventType, userId) => {
  const notify = jest.spyOn(reporter, 'notify')
  offerTruecaller(async () => loginData)
  await open({ isTruecallerEnabled: true })
  expect(sentOver()).toEqual([
    { previousPageSource: 'signinpage', previousPageSourceInfo: 'truecaller', loginData },
  ])
  expect(sentEvents().at(-1)).toMatchObject({ eventType, userId })
  expect(notify).not.toHaveBeenCalled()
})

test('a failed Truecaller sign-in says so, and leaves the phone number', async () => {
  offerTruecaller(async () => {
    throw new Error('Cancelled')
  })
  await open({ isTruecallerEnabled: true })
  await pass(1000)
  screen.getByText(/^Truecaller Login Failed!/)
  // The host's event arrives after the failure here, and must not bring the spinner back over the
  // page.
  act(() => pretendHost.emit('TrueCallerBottomSheetInteractionDone', { ApiCallInitiated: true }))
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull()
  expect(pageViews().map(([source]) => source)).toEqual(['onboardingvideo', 'externalsigninpopup'])
  expect(sentOver()).toEqual([])
})

// The answer comes at 500 ms, after the unmount, and `pass(2000)` goes well beyond it. Neither a
// success nor a failure may then reach the host or show a toast.
test.each([
  ['succeeds', async () => '{"data":{}}'],
  ['fails', () => Promise.reject(new Error('Cancelled'))],
])('a Truecaller sign-in that %s after the customer has gone back changes nothing', async (_, answer) => {
  const showToast = jest.spyOn(ToastService, 'showToast')
  offerTruecaller(() => wait(500).then(answer))
  await open({ isTruecallerEnabled: true })
  screen.unmount()
  await pass(2000)
  expect(sentOver()).toEqual([])
  expect(showToast).not.toHaveBeenCalled()
})

// The promise never settles. A minute without the host's event is no failure; once the event has
// come, the spinner shows, and within 31 seconds it must give way to the failure message.
test('a Truecaller sign-in that the host begins and never ends leaves the phone number', async () => {
  offerTruecaller(() => new Promise(() => {}))
  await open({ isTruecallerEnabled: true })
  await pass(60_000)
  expect(screen.queryByText(/^Truecaller Login Failed!/)).toBeNull()
  act(() => pretendHost.emit('TrueCallerBottomSheetInteractionDone', { ApiCallInitiated: true }))
  screen.UNSAFE_getByType(ActivityIndicator)
  await pass(31_000)
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull()
  screen.getByText(/^Truecaller Login Failed!/)
})

// The first code's answer arrives after the number has changed, so it must not navigate.
// `otpSendCount` is 1 after the second request, which shows that the abandoned one was not
// counted.
test('a number corrected while its code is on the way gets a code of its own', async () => {
  service.mockImplementation(() => wait(500).then(() => ({ status: 'success' })))
  await open()
  const field = screen.getByLabelText('Mobile number')
  fireEvent.changeText(field, '9876543210')
  await getOtp()
  fireEvent.changeText(field, '9876543211')
  await pass(500)
  expect(NavigationService.ref!.getCurrentRoute()!.name).toBe('LoginScreen')
  await getOtp()
  await pass(500)
  expect(NavigationService.ref!.getCurrentRoute()!.params).toEqual({
    phoneNumber: '9876543211',
    otpSendCount: 1,
  })
})

// The route alone would not prove that the late answer was dropped, so the test also checks that
// no listening for an SMS was started.
test('a code that is sent after the customer has skipped signing in leads nowhere', async () => {
  service.mockImplementationOnce(() => wait(500).then(() => ({ status: 'success' })))
  await open()
  fireEvent.changeText(screen.getByLabelText('Mobile number'), '9876543210')
  await getOtp()
  fireEvent.press(screen.getByText('SKIP'))
  await pass(500)
  expect(NavigationService.ref.getCurrentRoute()!.name).toBe('LoginScreen')
  expect(hostCalls('initializeSmsClient')).toEqual([])
})

// Skipping ends in a different host call on each platform, so the host has to be started for the
// platform before the page is rendered.
test.each<[HostPlatform, string, unknown[]]>([
  ['ios', 'userLoginInfo', [null]],
  [
    'android',
    'openActivity',
    ['OPEN_LOCATION_FLOW', { previousPageSource: 'signinpage', previousPageSourceInfo: '', loginData: '' }],
  ],
])('on %s a customer can go on without signing in', async (platform, operation, args) => {
  startHost(platform)
  await open()
  fireEvent.press(screen.getByText('SKIP'))
  expect(hostCalls(operation)).toEqual([args])
  expect(sentEvents().at(-1)).toMatchObject({ eventType: 'CLICKED', clickName: 'signinskip' })
})
