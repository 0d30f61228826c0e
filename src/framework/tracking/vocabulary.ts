/** The words of the event-bus records. The click-stream layer has an `EventName` and `EventType` of its own. */

export const AnalyticsContainerType = {
  page: 'page',
  screen: 'screen',
  item: {
    product: 'product_card',
    coupon: 'coupon',
    banner: 'banner',
    categoryItem: 'categoryItem',
    widget: 'widget',
    NA: 'NA',
  },
  container: {
    widget: 'widget',
    masthead: 'masthead',
    categoryCarousel: 'categoryCarousel',
    sectionList: 'sectionList',
    section: 'section',
    genericList: 'genericList',
    popup: 'popup',
    NA: 'NA',
  },
} as const

/** What happened, as pages tell it. */
export const EventName = {
  PAGE_VIEWED: 'PAGE_VIEWED',
  SCREEN_VIEW: 'SCREEN_VIEWED',
  INTERACTION: 'INTERACTIONS',
  IMPRESSION: 'IMPRESSIONS',
} as const
export const EventType = EventName

/** What the event bus files it under: products have records of their own. */
export const EBEventName = {
  ...EventName,
  PRODUCT_INTERACTION: 'PRODUCT_INTERACTIONS',
  PRODUCT_IMPRESSION: 'PRODUCT_IMPRESSIONS',
} as const
export type EBEventName = (typeof EBEventName)[keyof typeof EBEventName]

export const ScreenViewType = {
  refresh: 'refresh',
  reload: 'reload',
  visit: 'visit',
  revisit: 'revisit',
  exit: 'exit',
  error: 'error',
  refreshError: 'error',
  reloadError: 'error',
} as const

/** When a container or an item counts as seen. */
export const ImpressionType = {
  /** Each time the list around it reports it. */
  defaultImpression: 'defaultImpression',
  /** The first time only. */
  singleImpression: 'singleImpression',
  /** Once, when it shows outside every tracked list. */
  view: 'view',
  /** Never by itself. */
  blockImpressionEvent: 'blockImpressionEvent',
  /** When its own list reports it, not when a list further out brings it back. */
  immediateImpression: 'immediateImpression',
  /** The same, from the second time on. */
  immediateImpressionBlockFirst: 'immediateImpressionBlockFirst',
} as const
export type ImpressionType = keyof typeof ImpressionType

export const ViewType = {
  View: 'View',
  Impression: 'Impression',
  popup_opened: 'popup_open',
  popup_closed: 'popup_close',
} as const

export const InteractionType = { click: 'click' } as const

export const AnalyticsShipmentType = {
  MultiShipment: 'Multishipment',
  SingleShipment: 'Singleshipment',
} as const

export const ProductInteractionType = {
  RemoveFromCart: 'RFC',
  ATC: 'ATC',
  NotifyMe: 'NotifyMe',
  ProductClick: 'ProductView',
} as const
