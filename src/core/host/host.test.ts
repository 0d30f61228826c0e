import { hostCalls, pretendHost, startHost } from '@tests/setup/host'
import { pass } from '@tests/setup/time'
import { host } from './host'

test('a double tap opens one screen, and closes one', async () => {
  jest.useFakeTimers()
  for (const balance of [250, 250, 750]) host.openAddMoney(balance)
  expect(hostCalls('navigateToAddMoney')).toEqual([[250], [750]])

  host.checkout.openAddAddress()
  host.checkout.openAddAddress()
  expect(hostCalls('openActivity')).toHaveLength(1)

  expect(host.openLogin()).toBe(host.openLogin())
  expect(hostCalls('goToLogin')).toHaveLength(1)

  host.closeScreen()
  host.closeScreen()
  expect(hostCalls('finishReactActivity')).toHaveLength(1)
  await pass(300)
  host.closeScreen()
  expect(hostCalls('finishReactActivity')).toHaveLength(2)
})

test.each(['android', 'ios'] as const)(
  'what the customer or a service must know of fails with the host, on %s',
  async (platform) => {
    startHost(platform)
    const fail = () => {
      throw new Error('not ready')
    }
    pretendHost.offer({
      ActivityStarterModule: { openActivity: fail },
      RNHelperModuleIOS: { navigateToPaymentsScreen: fail },
      CommonHeaderModule: { getCommonHeaders: fail },
    })
    const order = { merged: {}, sections: [], isPaid: false }
    await expect(host.checkout.openPayment(order)).rejects.toThrow('not ready')
    await expect(host.getCommonHeaders()).rejects.toThrow('not ready')
  },
)
