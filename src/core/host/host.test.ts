import { hostCalls } from '@tests/setup/host'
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
