/*
 * Checks the pretend host through the same `host` object that pages use, so that the module names
 * and value shapes of both platforms are covered too. Tests start a platform where they depend on
 * it, act through `host`, and then look at answers, recorded calls or listeners.
 */
import { host } from '@/core/host/host'
import { LifecycleState } from '@/core/host/types'
import { pretendHost, startHost } from '@tests/setup/host'

test('writes down what the pages call, and answers from its memory', async () => {
  startHost('ios', { hubId: '7' })
  host.openScreen({ query: 'type=cart' })

  expect(await host.getHubId()).toBe('7')
  // Compares the complete list, in order, so a call too many fails as well.
  expect(pretendHost.calls).toEqual([
    { module: 'RNNavigationModuleIOS', method: 'goToPage', args: ['type=cart', {}] },
    { module: 'RNHelperModuleIOS', method: 'getHubId', args: [] },
  ])
})

// Each platform stores these through different modules, but `host` has to give the same answers.
test.each(['android', 'ios'] as const)('gives back on %s what a page stored', async (platform) => {
  startHost(platform)
  host.setPreviousPage('listingpage', '101')
  host.setReferrerName('listing')
  host.setMembershipStatus(true)

  expect(await host.getPreviousPage()).toEqual(['listingpage', '101'])
  expect(host.getReferrerName()).toBe('listing')
  expect(await host.getMembershipStatus()).toBe(true)
})

test('hands configuration over as text on Android, and a switch that is off reads as off everywhere', async () => {
  // These settings are laid over the default remote configuration and don't replace it.
  startHost('android', { config: { layout: { rows: 2 }, is_rn_pdp_enabled: false } })

  expect(await host.getConfig('layout')).toBe('{"rows":2}')
  expect(await host.getConfig('is_rn_pdp_enabled')).toBe('false')
  expect(host.getConfigTextNow('is_rn_pdp_enabled')).toBe('')
})

test('can lose a method, which then does nothing', async () => {
  // Offering undefined takes away a single method; the second expectation shows that others still
  // answer.
  pretendHost.offer({ UtilModule: { getHubId: undefined } })

  expect(await host.getHubId()).toBeUndefined()
  expect(await host.getKmlId()).toBe('12')
})

test('offers a back press to the newest listener first, on Android alone', () => {
  const page = jest.fn(() => true)
  const root = jest.fn(() => true)
  host.onHardwareBack(root)
  // Registering returns the function that removes the listener again.
  const leave = host.onHardwareBack(page)

  expect(pretendHost.back()).toBe(true)
  expect(root).not.toHaveBeenCalled()
  leave()
  pretendHost.back()
  // Called once in all: the first press stopped at `page`, which returned true, and only the
  // second came through.
  expect(root).toHaveBeenCalledTimes(1)

  startHost('ios')
  host.onHardwareBack(page)
  expect(pretendHost.back()).toBe(false)
})

test('tells one host screen or all of them about their life', () => {
  const lower = jest.fn()
  const upper = jest.fn()
  host.onLifecycle('lower', lower)
  host.onLifecycle('upper', upper)

  // The last argument picks the screen by its hash code; without it, as below, every listener is
  // told.
  pretendHost.lifecycle('willDisappear', { isMovingOut: true }, 'upper')
  expect(upper).toHaveBeenCalledWith(LifecycleState.willDisappear, { isMovingOut: true })
  expect(lower).not.toHaveBeenCalled()
  pretendHost.lifecycle(LifecycleState.onAppear)
  expect(lower).toHaveBeenCalledWith(LifecycleState.onAppear, undefined)
})
