import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ActivityIndicator } from 'react-native'
import { Toast } from '@/components/toast/Toast'
import { ToastService } from '@/components/toast/ToastService'
import type { HostPlatform } from '@/core/host/types'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { reporter } from '@/core/reporting/reporter'
import { wait } from '@/core/utils/timing'
import { hostCalls, pretendHost, sentEvents, startHost } from '@tests/setup/host'
import { pass } from '@tests/setup/time'
import { OtpScreen } from './OtpScreen'

const accepted = { status: 'success', data: { new_customer: true, customer_key: 'c-9', token: 'secret' } }
const service = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  getPlatformValues().setValue({ env: 'QA' })
  service.mockReset().mockResolvedValue(accepted)
  global.fetch = jest.fn(async (url, { body }) => {
    const answer = await service(new URL(url).pathname.split('/').at(-1), JSON.parse(body))
    return Response.json(answer)
  }) as jest.Mock
})

async function open(platform: HostPlatform = 'android') {
  startHost(platform)
  render(
    <NavigationContainer>
      <OtpScreen route={{ params: { phoneNumber: '9876543210', otpSendCount: 1 } }} />
      <Toast />
    </NavigationContainer>,
  )
  await pass(0)
}
const enter = async (code: string) => {
  fireEvent.changeText(screen.getByLabelText('One-time password'), code)
  await pass(0)
}
const resend = async () => {
  fireEvent.press(screen.getByText('Resend OTP'))
  await pass(0)
}

test.each<[HostPlatform, string, unknown[]]>([
  [
    'android',
    'openActivity',
    [
      'OPEN_LOCATION_FLOW',
      { previousPageSource: 'verifyotp', previousPageSourceInfo: '', loginData: accepted },
    ],
  ],
  ['ios', 'userLoginInfo', [{ status: 'success', data: accepted }]],
])('on %s the host takes over a customer whose code was accepted', async (platform, operation, args) => {
  await open(platform)
  await enter('12345')
  screen.getByText('Successfully Verified')
  expect(hostCalls(operation)).toEqual([])
  await pass(800)
  expect(hostCalls(operation)).toEqual([args])
  expect(sentEvents().at(-1)).toMatchObject({ eventType: 'SIGNEDUP', userId: 'c-9' })
})

test('codes are verified one at a time, the newest last, and none after an accepted one', async () => {
  const answers: ((answer: object) => void)[] = []
  service.mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
  await open()
  await enter('11111')
  for (const otp of ['12 45', '12345']) act(() => pretendHost.emit('onOtpReceived', { otp }))
  await pass(0)
  expect(answers).toHaveLength(1)

  answers[0]!({ status: 'error', message: 'Wrong' })
  await pass(0)
  expect(screen.queryByText('Wrong')).toBeNull()
  expect(service.mock.lastCall).toMatchObject(['otp-verify-signup', { otp: '12345' }])

  answers[1]!(accepted)
  await pass(0)
  await enter('54321')
  await pass(800)
  expect(service).toHaveBeenCalledTimes(2)
  expect(hostCalls('openActivity')).toHaveLength(1)
})

test('a code that was never judged is not called wrong, and can be entered again', async () => {
  await open()
  const failure = 'Something went wrong, please try again!'
  service.mockRejectedValueOnce(new Error('Network request failed'))
  await enter('12345')
  screen.getByText(failure)
  service.mockResolvedValueOnce({ status: 500, message: { text: 'Oops' } })
  await enter('12345')
  screen.getByText(failure)

  service.mockReturnValueOnce(new Promise(() => {}))
  await enter('12345')
  expect(screen.queryByText(failure)).toBeNull()
  await pass(30_000)
  screen.getByText(failure)
  await enter('12345')
  screen.getByText('Successfully Verified')
})

test('a code that is accepted after the customer has gone back signs nobody in', async () => {
  let accept = (_: object) => {}
  service.mockReturnValueOnce(new Promise((resolve) => (accept = resolve)))
  await open()
  await enter('12345')
  screen.unmount()
  accept(accepted)
  await pass(1000)
  expect(hostCalls('openActivity')).toEqual([])
})

test('a code that is sent anew after the customer has gone back is not told on the page that they see', async () => {
  const showToast = jest.spyOn(ToastService, 'showToast')
  await open()
  await pass(30_000)
  service.mockImplementationOnce(() => wait(500).then(() => ({ status: 'error' })))
  await resend()
  screen.unmount()
  await pass(500)
  expect(showToast).not.toHaveBeenCalled()
})

test('a code that arrives by itself while a check is open does not cover the check', async () => {
  service.mockResolvedValue({ status: 'error', is_captcha_required: true })
  await open()
  await enter('11111')
  const check = screen.UNSAFE_getByType('WebView' as never)
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).not.toBeNull()
  fireEvent(check, 'message', { nativeEvent: { data: '{"type":"load"}' } })

  act(() => pretendHost.emit('onOtpReceived', { otp: '12345' }))
  await pass(0)
  expect(service).toHaveBeenCalledTimes(2)
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull()
})

test('another code can be asked for after 30 seconds, those out of the app included', async () => {
  await open()
  screen.getByText('Resend in 00:30')
  jest.setSystemTime(Date.now() + 19_000)
  await pass(1000)
  screen.getByText('Resend in 00:10')
  await pass(10_000)
  await enter('123')
  await resend()
  screen.getByText('Resend in 00:30')
  expect(screen.getByLabelText('One-time password')).toHaveProp('value', '')
  screen.getByText('OTP Sent Again')
})

test('a refused resend has its own line, and each later result has its own again', async () => {
  await open()
  await pass(30_000)
  service.mockResolvedValueOnce({ status: 'error' })
  await resend()
  expect(screen.getAllByText('Resend OTP Failed, please try again!')).toHaveLength(2)

  await pass(30_000)
  service.mockResolvedValueOnce({ status: 'error', message: 'Not now' })
  await resend()
  expect(screen.getAllByText('Not now')).toHaveLength(2)

  await pass(30_000)
  service.mockResolvedValueOnce({ status: 'error', message: 'Too often', wait_time: 120 })
  await resend()
  screen.getByText('OTP Limit Reached! ')
  screen.getByText('Resend in 02:00')
  expect(screen.queryByText('Not now')).toBeNull()

  service.mockResolvedValueOnce({ status: 'error' })
  await enter('11111')
  screen.getByText('Incorrect OTP, Please try again')
  await enter('1111')
  expect(screen.queryByText('Incorrect OTP, Please try again')).toBeNull()
})

test('no report tells a code or a token', async () => {
  const notify = jest.spyOn(reporter, 'notify')
  await open()
  service.mockRejectedValueOnce(new Error('Network request failed'))
  await enter('98989')
  jest.mocked(global.fetch).mockResolvedValueOnce(new Response('secret token'))
  await enter('98988')
  expect(notify).toHaveBeenCalledTimes(2)
  await enter('12345')
  expect(JSON.stringify([notify.mock.calls.map(String), sentEvents()])).not.toMatch(/98989|12345|secret/)
})
