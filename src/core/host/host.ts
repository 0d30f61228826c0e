import { androidHost } from './android'
import { iosHost } from './ios'
import type { Host, HostBridge } from './types'

/** The host app that runs these pages. Each entry of the bundle connects it before anything else loads. */
export let host: Host

export function connectHost(bridge: HostBridge) {
  host = bridge.platform === 'android' ? androidHost(bridge) : iosHost(bridge)
}
