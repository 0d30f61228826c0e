import type { Params } from '../host/types'

type Switch = boolean | string

export type ABEntry = { variant?: string; config?: any }
export type ABRecord = Record<string, ABEntry | undefined>

export type LaunchData = {
  Page?: string
  env?: string
  authToken?: string
  phone?: string
  isUserLoggedIn?: boolean | string
  hubId?: string | number
  customerKey?: string
  guestKey?: string
  kmlId?: string | number
  cityId?: string | number
  previousPageSource?: string
  previousPageSourceInfo?: string
  cartValue?: number
  latitude?: number
  longitude?: number
  /** Each ends in a slash, but for that of the event bus, which is whole. */
  baseUrls?: { EVENT_BUS_BASE_URL?: string; PROMOTION_BFF_BASE_URL?: string; CART_BASE_URL?: string }
  EVENT_BUS_CLIENT_ID?: string
}

/** What the host passes to each page root. The whole record is also the parameters of the first route. */
export type LaunchProperties = {
  Page?: string
  pageName?: string
  data: LaunchData
  hashCode?: string | number
  eventProps?: Params
  eventBusProperties?: Params
  eventbusEventProps?: Params
  previousPageSource?: string
  previousPageSourceInfo?: string
  isUserLoggedIn?: boolean
  ab_experiment_details?: ABRecord
  isFnsV2Enabled?: Switch
  isVLPEnabled?: Switch
  is_rn_plp_enabled?: Switch
  isFullscreen?: Switch
  canNavigate?: boolean
  page?: string
  identifier?: string
  bottomSheet?: string
  env?: string
  phone?: string
  authToken?: string
  [pageParameter: string]: unknown
}
