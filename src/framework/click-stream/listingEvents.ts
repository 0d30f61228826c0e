import {
  BaseAnalytics,
  EventName,
  EventType,
  hostEventName,
  sendUserEvent,
  type ClickStreamRecord,
} from './clickStream'

type ListingFields = ClickStreamRecord & {
  categoryId?: number | string
  categoryName?: string
  subCategory?: { id?: number | string; name?: string }
}

/** The listing on show. It stays after the listing has closed, for the cards that other pages borrow. */
export const PLPAnalyticsData = { data: { categoryId: -1, subCategoryId: -1, categoryName: '' } }

export type ListedCategory = typeof PLPAnalyticsData.data

/** The category on show as events carry it, or the one that was on show. */
export function listedCategory({ categoryId, categoryName } = PLPAnalyticsData.data) {
  return { categoryId, categoryName }
}

/** The category on show as events name their source: the sub-category, or "All" of its parent. */
export function listingSourceInfo({ subCategoryId = -1, categoryId = -1 } = PLPAnalyticsData.data) {
  return String(subCategoryId === -1 ? categoryId : subCategoryId)
}

export const bucketId = 'plp| RN'

const plpDefaults: Partial<Record<EventType, (fields: ListingFields) => ClickStreamRecord>> = {
  [EventType.PAGE_VIEWED]: ({ categoryId, categoryName }) => ({
    eventName: hostEventName(EventName.CLICK_STREAM),
    sourceType: 'click',
    productId: String(categoryId),
    productName: categoryName,
    clickName: 'L1cat',
    clickType: 'widget',
  }),
  [EventType.IMPRESSION_EVENT_TYPE]: () => ({
    eventName: hostEventName(EventName.PRODUCT_IMPRESSION_MADE),
    secondaryIndex: 0,
  }),
  [EventType.CLICKED]: ({ subCategory }) => ({
    eventName: hostEventName(EventName.CLICK_STREAM),
    clickname: subCategory?.name,
    categoryName: subCategory?.name,
    clicktype: 'Widget',
    categoryid: subCategory?.id,
    secondaryIndex: 0,
  }),
}

export function PLPAnalytics(eventType: EventType, fields: ListingFields) {
  const defaults = plpDefaults[eventType]?.(fields)
  if (!defaults) return
  BaseAnalytics.sendAnalyticsEvent({ eventType, pageName: 'listingpage', bucketId, ...defaults, ...fields })
}

export const VLPAnalytics = {
  sendMastheadViewedEvent(fields: ClickStreamRecord) {
    sendUserEvent({
      eventType: EventType.MASTHEAD_VIEWED,
      pageName: 'listingpage',
      source: 'listingpage',
      sourceType: 'impression',
      ...fields,
    })
  },
}

const rmEvents: Partial<Record<EventType, [EventType, EventName]>> = {
  [EventType.PAGE_VIEWED]: [EventType.PAGE_VIEWED, EventName.CLICK_STREAM],
  [EventType.CLICKED]: [EventType.CLICKED, EventName.CLICK_STREAM],
  [EventType.WIDGET_VIEWED_EVENT_TYPE]: [EventType.WIDGET_VIEWED_EVENT_TYPE, EventName.CLICK_STREAM],
  [EventType.MASTHEAD_VIEWED]: [EventType.MASTHEAD_VIEWED, EventName.CLICK_STREAM],
  [EventType.IMPRESSION_EVENT_TYPE]: [EventType.RM_CARD_VIEWED, EventName.PRODUCT_IMPRESSION_MADE],
}

export function RMAnalytics(type: EventType, fields: ClickStreamRecord) {
  const [eventType, eventName] = rmEvents[type] ?? []
  if (!eventType || !eventName) return
  BaseAnalytics.sendAnalyticsEvent({
    eventType,
    eventName: hostEventName(eventName),
    pageName: 'storelistingpage',
    ...fields,
  })
}

export function notifyAnalytics(fields: ClickStreamRecord) {
  sendUserEvent({ eventType: EventType.CLICKED, bucketId, secondaryIndex: 0, ...fields })
}

export const addToCartEvents = (fields: ClickStreamRecord) =>
  notifyAnalytics({ clickType: 'clicked', ...fields })
