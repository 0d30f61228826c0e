import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { HostPlatform } from '@/core/host/types'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { hostCalls, pretendHost, startHost } from '@tests/setup/host'
import { Queries } from '@tests/setup/queries'
import { pass } from '@tests/setup/time'
import WalletPage from './WalletPage'

const service = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  service.mockReset()
  global.fetch = jest.fn(async (url) => service(String(url))) as jest.Mock
})
const answer = (wallet?: object) => service.mockImplementation(() => Response.json({ wallet }))

async function open(customer: Partial<LaunchProperties> = {}) {
  const known = { env: 'QA', phone: '98', authToken: 'token', ...customer }
  const launch = { ...known, data: known } as LaunchProperties
  render(<WalletPage {...launch} />, { wrapper: Queries })
  await pass(0)
}

test.each<[HostPlatform, string, string, string, string]>([
  ['android', 'Add Money Brenmar Wallet', 'navigateToAddMoney', 'openActivity', 'openWebViewActivity'],
  ['ios', 'Add Money', 'addMoney', 'goToTxnHistory', 'howBrenmarCashWorks'],
])('on %s the balances lead into the host app', async (platform, label, addMoney, history, explainer) => {
  startHost(platform)
  answer({ transactional_balance: '0.00', promotional_balance: 0, tovrin_deeplink: 'https://how' })
  await open()
  screen.getByText('0.00')
  screen.getByText('0')
  fireEvent.press(screen.getByText(label))
  fireEvent.press(screen.getByText('Transaction History'))
  fireEvent.press(screen.getByText('How Brenmar Cash and Cash+ Work?'))
  expect(hostCalls(addMoney)).toEqual([['0.00']])
  expect(hostCalls(history)).toHaveLength(1)
  expect(hostCalls(explainer)).toEqual([['https://how']])
})

test('money added in the host app is there when the customer comes back', async () => {
  answer({ transactional_balance: 250 })
  await open()
  answer({ transactional_balance: 750 })
  for (const state of ['onDisappear', 'onAppear'] as const) act(() => pretendHost.lifecycle(state))
  await pass(0)
  screen.getByText('750')

  service.mockRejectedValue(new Error('Network request failed'))
  for (const state of ['onDisappear', 'onAppear'] as const) act(() => pretendHost.lifecycle(state))
  await pass(10_000)
  screen.getByText('750')
})

test('a balance is shown to nobody but its own customer', async () => {
  const customer = getPlatformValues()
  const signIn = (customerKey: string) =>
    act(() => {
      customer.setValue({ customerKey })
      customer.tellCustomer()
    })
  signIn('customer 1')
  answer({ transactional_balance: 250 })
  await open()
  signIn('customer 2')
  expect(screen.queryByText('250')).toBeNull()
  signIn('customer 1')
  screen.getByText('250')
})

test('a wallet that never answers says so after a while', async () => {
  service.mockReturnValue(new Promise(() => {}))
  await open()
  await pass(31_000)
  screen.getByText('Something went wrong')
})

test('a refusal is a failure, never an empty wallet', async () => {
  service.mockImplementation(() => Response.json({ wallet: {} }, { status: 401 }))
  await open()
  await pass(10_000)
  screen.getByText('Something went wrong')
  expect(screen.queryByText('0')).toBeNull()
})
