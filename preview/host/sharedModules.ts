import type { HostMethod } from '@/core/host/types'
import { commonHeaders, type HostMemory } from './memory'

export type Emit = (event: string, payload?: unknown) => void
type Methods = Record<string, HostMethod>

/** Methods that only leave the pages: the call itself is all there is to see. */
export const silent = (...names: string[]): Methods =>
  Object.fromEntries(names.map((name) => [name, () => {}]))

/** The modules that both hosts have under the same name. */
export const sharedModules = (memory: HostMemory) => ({
  CommonHeaderModule: { getCommonHeaders: async () => commonHeaders(memory) },
  EventBusModule: silent('sendEvent', 'sendSearchEvent'),
})

export const referrerMethods = ({ referrer }: HostMemory): Methods => ({
  getFrameworkReferrerName: () => referrer.name,
  getFrameworkReferrerInfo: () => referrer.info,
  setFrameworkReferrerName: (name) => {
    referrer.name = name
  },
  setFrameworkReferrerInfo: (info) => {
    referrer.info = info
  },
  ...silent('setCurrentScreen_Framework', 'setPreviousPageSourceInfo_Framework'),
})

export const checkoutMethods = (memory: HostMemory): Methods => ({
  getDeliveryAddress: () => memory.deliveryAddressId,
  getUserADID: () => 'preview-ad-id',
  getUserIPAddress: () => '203.0.113.7',
  getUserAgentString: () => 'Preview',
})

/** The host delivers to that address from now on. */
export const deliverTo = (memory: HostMemory, id: unknown) => {
  memory.deliveryAddressId = Number(id)
}

/** Nobody is sent to an address that is gone. */
export const forgetAddress = (memory: HostMemory, id: unknown) => {
  if (Number(id) === memory.deliveryAddressId) memory.deliveryAddressId = 0
}

export const currentLocation = { title: 'Other', subTitle: 'Near the lake, Indiranagar' }

export const customerMethods = (memory: HostMemory): Methods => ({
  getCustomerId: () => memory.customerId,
  getGuestId: () => memory.guestId,
  getHubId: async () => memory.hubId,
  getkmlId: async () => memory.kmlId,
  getOrvantaStatus: async () => memory.isMember,
  setOrvantaStatus: (isMember) => {
    memory.isMember = isMember
  },
  getEventSecToken: () => memory.eventSecToken,
})

/** Whoever signs in is a customer from then on. */
export const login = (memory: HostMemory, tell: () => void): Methods => ({
  goToLogin: async () => {
    memory.customerId ||= 'customer-1'
    tell()
    return true
  },
})

export const asText = (value: unknown) =>
  value === undefined || typeof value === 'string' ? value : JSON.stringify(value)
