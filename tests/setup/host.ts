import { connectHost } from '@/core/host/host'
import type { HostPlatform } from '@/core/host/types'
import { createPretendHost, type PretendHost } from '../../preview/host/pretendHost'

export { launchProperties } from '../../preview/host/launch'

/** The host app of the running test: an Android one unless the test starts another. */
export let pretendHost: PretendHost

/** Lets the test run inside a new host app, which may know other things than the usual one. */
export function startHost(platform: HostPlatform, known?: Parameters<typeof createPretendHost>[1]) {
  pretendHost = createPretendHost(platform, known)
  connectHost(pretendHost.bridge)
}

/** The arguments of each call of a host operation. */
export const hostCalls = (name: string) =>
  pretendHost.calls.filter(({ method }) => method === name).map(({ args }) => args)

/** The click-stream events that the pages handed to the host. */
export const sentEvents = () => hostCalls('sendEvent').map(([, record]) => record as Record<string, unknown>)

/** The sums that the host app's payment was opened with. */
export const handedOver = () => [
  ...hostCalls('navigateToPaymentsScreen').map(([order]: any[]) => order.mergeShipmentData.amount),
  ...hostCalls('openActivity')
    .filter(([page]) => page === 'OPEN_PAYMENT_FLOW')
    .map(([, { orderCheckoutData }]: any[]) => orderCheckoutData.mergeShipmentData.data.amount),
]

// Some tables choose their values by the platform while they load.
startHost('android')
beforeEach(() => startHost('android'))

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
)

// Crash reports stay on the page, as in a browser.
jest.mock('@/core/reporting/reporter', () => jest.requireActual('@/core/reporting/reporter.web'))

// Only a device can play videos.
jest.mock('expo-video', () => {
  const player = { play() {}, pause() {}, addListener: () => ({ remove() {} }) }
  return { useVideoPlayer: () => player, VideoView: () => null }
})

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
)
