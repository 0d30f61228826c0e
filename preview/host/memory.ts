import { remoteConfig } from './remoteConfig'

/** What the pretend host app knows; its modules read it, and the pages write some of it. */
export type HostMemory = {
  customerId: string
  guestId: string
  phone: string
  hubId: string
  kmlId: string
  isMember: boolean
  /** The saved address that the host delivers to, 0 without one. */
  deliveryAddressId: number
  previousPage: { source: string; info: string }
  referrer: { name: string; info: object }
  eventSecToken: string
  stored: Record<string, string>
  config: Record<string, unknown>
}

export const createMemory = (known: Partial<HostMemory>): HostMemory => ({
  customerId: 'customer-1',
  guestId: 'guest-1',
  phone: '9876543210',
  hubId: '4',
  kmlId: '12',
  isMember: false,
  deliveryAddressId: 501,
  previousPage: { source: 'homepage', info: 'NA' },
  referrer: { name: 'homepage', info: {} },
  eventSecToken: 'preview-event-token',
  stored: {},
  ...known,
  config: { ...remoteConfig, ...known.config },
})

export const commonHeaders = ({ customerId, hubId }: HostMemory) => ({
  'app-version': '8.2.0',
  customerkey: customerId,
  hubid: hubId,
})

export const commonEventAttributes = ({ customerId, hubId, kmlId }: HostMemory) => ({
  appBuildName: '8.2.0',
  appBuildNumber: 820,
  deviceId: 'preview-device',
  locationHubId: Number(hubId),
  locationKml: kmlId,
  userCustomerId: customerId,
  userSessionId: 'preview-session',
})
