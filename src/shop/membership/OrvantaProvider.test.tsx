import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { pretendHost } from '@tests/setup/host'
import { Queries } from '@tests/setup/queries'
import { OrvantaProvider, useIsMemberPriceOffered, useOrvanta } from './OrvantaProvider'

const page =
  (isOrvantaEnabled: boolean) =>
  ({ children }: PropsWithChildren) => (
    <Queries>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <OrvantaProvider isOrvantaEnabled={isOrvantaEnabled}>{children}</OrvantaProvider>
      </SafeAreaInsetsContext>
    </Queries>
  )

test('a membership taken on a screen of the host app shows on return', async () => {
  const { result } = renderHook(useOrvanta, { wrapper: page(true) })
  await act(async () => {})
  expect(result.current.isOrvantaMember).toBe(false)

  pretendHost.memory.isMember = true
  await act(async () => pretendHost.emit('viewDidAppear'))
  expect(result.current.isOrvantaMember).toBe(true)
})

const offered = {
  isOrvantaEnabled: true,
  isUserLoggedIn: true,
  isCompact: false,
  orvantaProductDetails: { effectivePrice: '149' },
  deliveryType: 'EXPRESS',
}

test.each([
  ['offered', {}, true],
  ['switched off', { isOrvantaEnabled: false }, false],
  ['offered by a compact tile all the same', { isOrvantaEnabled: false, isCompact: true }, true],
  ['kept from guests', { isUserLoggedIn: false }, false],
  ['missing', { orvantaProductDetails: undefined }, false],
  ['missing although there are details', { orvantaProductDetails: { effectivePrice: undefined } }, false],
  ['useless when sold out', { deliveryType: 'OOS' }, false],
])('a member price is %s', (_, difference, isOffered) => {
  const { isOrvantaEnabled, isUserLoggedIn, isCompact, ...item } = { ...offered, ...difference }
  getPlatformValues().setValue({ isUserLoggedIn })
  const { result } = renderHook(() => useIsMemberPriceOffered(item, { isCompact }), {
    wrapper: page(isOrvantaEnabled),
  })
  expect(result.current).toBe(isOffered)
})
