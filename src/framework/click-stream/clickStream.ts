import { host } from '@/core/host/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { isPlainObject } from '@/core/utils/isPlainObject'
import { bundleVersion } from '@/core/utils/packageManifest'

/** What the host files a click-stream event under; `hostEventName` completes it. */
export const EventName = {
  CLICK_STREAM: 'CLICK_STREAM_USER_EVENTS',
  SEARCH_USER: 'SEARCH_USER_EVENTS',
  ORDER_MODIFICATION: 'ORDER_MODIFICATION_USER_EVENTS',
  LISTING_PAGE_VIEWED: 'Listingpage viewed',
  POST_ORDER_USER_EVENTS: 'POST_ORDER_USER_EVENTS',
  PRODUCT_IMPRESSION_MADE: 'PRODUCT_IMPRESSION_MADE',
  DEVICE_EVENTS: 'DEVICE_EVENTS',
  APP_LAUNCHED: 'APP_LAUNCHED',
  ADD_ITEM_USER_INTERACTION: 'ADD-ITEM-USER_INTERACTION',
  REMOVE_ITEM_USER_INTERACTION: 'REMOVE_ITEM_USER_INTERACTION',
  ADDED_TO_CART: 'ADDED_TO_CART',
  PRODUCT_REMOVED_FROM_CART: 'PRODUCT_REMOVED_FROM_CART',
  CART_ERROR: 'CART_ERROR',
  FILTER_CLICKED: 'FILTER_CLICKED',
  FILTER_APPLIED: 'FILTER_APPLIED',
  NOTIFY_CLICKED: 'NOTIFY_CLICKED',
  SEARCH_CLICKED: 'SEARCH_CLICKED',
  L1_CATEGORY_CLICKED: 'L1_CATEGORY_CLICKED',
} as const
export type EventName = (typeof EventName)[keyof typeof EventName]

export const EventType = {
  CLICKED: 'CLICKED',
  PAGE_VIEWED: 'PAGE_VIEWED',
  SECTION_VIEWED: 'SECTION_VIEWED',
  VISITED_EVENT_TYPE: 'VISITED',
  WIDGET_VIEWED_EVENT_TYPE: 'WIDGET_VIEWED',
  POPUP_OPENED_EVENT_TYPE: 'POPUP_OPENED',
  POPUP_CLOSED_EVENT_TYPE: 'POPUP_CLOSED',
  POPUP_VIEWED: 'POPUP_VIEWED',
  IMPRESSION_EVENT_TYPE: 'PRODUCT_CARD_VIEWED',
  NUDGE_VIEWED_EVENT_TYPE: 'NUDGE_VIEWED',
  RM_CARD_VIEWED: 'RM_CARD_VIEWED',
  RESULT_VIEWED: 'RESULT_VIEWED',
  SEARCH_RESULT_VIEWED: 'SEARCH_RESULT_VIEWED',
  SEARCH_RESULT: 'SEARCH_RESULT',
  MASTHEAD_VIEWED: 'MASTHEAD_VIEWED',
  GROUPED_CARD_VIEWED: 'GROUPED_CARD_VIEWED',
  OTP_ENTERED: 'OTP_ENTERED',
  SIGNEDUP: 'SIGNEDUP',
  SIGNEDIN: 'SIGNEDIN',
} as const
export type EventType = (typeof EventType)[keyof typeof EventType]

/** The full name of an event on the running platform: "CLICK_STREAM_USER_EVENTS_ANDROID". */
export const hostEventName = (name: EventName) => `${name}_${host.platform.toUpperCase()}`

/** One flat record of named values. `context` is the JSON text of a record of its own. */
export type ClickStreamRecord = {
  eventName?: string
  eventType?: EventType | ''
  context?: string
  [field: string]: unknown
}

function readContext(text: unknown): Record<string, unknown> {
  try {
    const context = JSON.parse(String(text))
    return isPlainObject(context) ? context : {}
  } catch {
    return {}
  }
}

function withCommonContext(context: unknown) {
  const sharedTransactionId = getPlatformValues().getSharedTransactionId()
  const merged = { ...(sharedTransactionId && { sharedTransactionId }), ...readContext(context) }
  return Object.keys(merged).length > 0 ? JSON.stringify(merged) : 'NA'
}

function baseRecord(): ClickStreamRecord {
  const launch = getPlatformValues().getAllValues()
  return {
    ...(host.platform === 'android' && { eventTime: String(Date.now()) }),
    eventType: '',
    eventName: '',
    pageName: '',
    pageInfo: '',
    experimentName: '',
    variantName: '',
    locationType: '',
    experimentation: '',
    source: launch.previousPageSource,
    sourceInfo: launch.previousPageSourceInfo ?? 'NA',
    serviceable: launch.serviceable,
    cartId: launch.cartId,
    stateName: launch.stateName,
    locality: launch.locality,
  }
}

export function sendEvent(record?: ClickStreamRecord) {
  if (!record) return
  host.sendEvent(record.eventName ?? '', { ...record, attr3: bundleVersion })
}

export function sendSearchEvent(record?: ClickStreamRecord) {
  if (!record) return
  host.sendSearchEvent(hostEventName(EventName.SEARCH_USER), record.eventType, {
    ...record,
    context: withCommonContext(record.context),
    attr3: bundleVersion,
  })
}

/** The sender of the pages' click-stream events: completes the record with what the host told at launch. */
export const BaseAnalytics = {
  sendAnalyticsEvent(record: ClickStreamRecord) {
    sendEvent({ ...baseRecord(), ...record, context: withCommonContext(record.context) })
  },
}

/** Most events go to the host under one name. An event's own fields win. */
export const sendUserEvent = (record: ClickStreamRecord) =>
  BaseAnalytics.sendAnalyticsEvent({ eventName: hostEventName(EventName.CLICK_STREAM), ...record })

export const SearchBaseAnalytics = { sendAnalyticsEvent: sendSearchEvent }
