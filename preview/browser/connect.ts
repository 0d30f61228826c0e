import { connectHost } from '@/core/host/host'
import type { HostPlatform } from '@/core/host/types'
import { launchProperties, layOver } from '../host/launch'
import { createPretendHost } from '../host/pretendHost'
import { remoteConfig } from '../host/remoteConfig'
import { defaultProps } from '../pages'

const address = new URLSearchParams(location.search)
const record = (name: string) => JSON.parse(address.get(name) ?? '{}')

const platform: HostPlatform = address.get('platform') === 'ios' ? 'ios' : 'android'
const page = address.get('page') ?? ''

export const launch = (name: string, props: Record<string, unknown>) =>
  launchProperties(platform, name, layOver(defaultProps(name), props))

export const launched = launch(page, record('props'))

const customer = launched.data as Record<string, string>
const pretend = createPretendHost(platform, {
  customerId: customer.customerKey,
  hubId: customer.hubId,
  kmlId: customer.kmlId,
  config: layOver(remoteConfig, record('config')),
  ...record('host'),
})

connectHost(pretend.bridge)

const { calls, emit, lifecycle, back, memory } = pretend
Object.assign(window, { host: { calls, emit, lifecycle, back, memory, reports: [] } })

// A phone gives the back press to an open dialog alone, which here follows the key by itself.
const onKey = ({ key }: KeyboardEvent) => {
  if (key === 'Escape' && !document.querySelector('[aria-modal=true]')) back()
}
// A text field keeps its keys to itself.
window.addEventListener('keydown', onKey, { capture: true })

const { incomingCode } = launched
if (incomingCode) setTimeout(() => emit('onOtpReceived', { otp: incomingCode }), 3000)
