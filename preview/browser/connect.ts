import { connectHost } from '@/core/host/host'
import type { HostPlatform } from '@/core/host/types'
import { customerNow, launchProperties, layOver } from '../host/launch'
import { createPretendHost } from '../host/pretendHost'
import { remoteConfig } from '../host/remoteConfig'
import { defaultProps } from '../pages'

const address = new URLSearchParams(location.search)
const record = (name: string) => JSON.parse(address.get(name) ?? '{}')

const platform: HostPlatform = address.get('platform') === 'ios' ? 'ios' : 'android'
const page = address.get('page') ?? ''
/** Whether only that page is wanted, wherever it leads. */
export const isAlone = address.has('alone')

const launch = (name: string, props: Record<string, unknown>) =>
  launchProperties(platform, name, layOver(defaultProps(name), props))

const given = record('props')
export const launched = launch(page, given)

const customer = launched.data as Record<string, string>
export const pretend = createPretendHost(platform, {
  customerId: customer.customerKey === 'NA' ? '' : customer.customerKey,
  hubId: customer.hubId,
  kmlId: customer.kmlId,
  config: layOver(remoteConfig, record('config')),
  ...record('host'),
})

connectHost(pretend.bridge)

// The Android app itself names the customer in what the pages send.
if (platform === 'android') {
  const send = window.fetch
  window.fetch = (address, request) => {
    const headers = new Headers(request?.headers)
    const { customerId, guestId } = pretend.memory
    if (!headers.has('customerkey')) headers.set('customerkey', customerId || guestId)
    return send(address, { ...request, headers })
  }
}

/** A later page finds the customer of that moment, and the experiments of the first one. */
export const launchLater = (name: string, props: object) => {
  const { ab_experiment_details = {} } = given
  return launch(name, layOver({ ab_experiment_details, ...customerNow(pretend.memory) }, { ...props }))
}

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
