import { EBEventName } from '../vocabulary'

/** What a field is sent as when the event has no value for it. */
export const AvroDefaultValues = {
  long: -1,
  string: 'NA',
  int: -1,
  float: -1,
  array: [],
  boolean: false,
} as const
type AvroType = keyof typeof AvroDefaultValues

type Group = Record<string, AvroType>
export type Model = Record<string, AvroType | Group>

const header = {
  eventName: 'string',
  eventType: 'string',
  pageName: 'string',
  transactionId: 'string',
  eventTime: 'long',
  scmVersion: 'int',
} as const

const contexts = {
  app: { buildName: 'string', buildNumber: 'int', bundleName: 'string', bundleNumber: 'string' },
  device: {
    platform: 'string',
    version: 'string',
    id: 'string',
    advertisingId: 'string',
    model: 'string',
    manufacturer: 'string',
    screen: 'float',
  },
  experimentation: { names: 'array', bucketId: 'string' },
  location: {
    latitude: 'string',
    longitude: 'string',
    cityName: 'string',
    cityId: 'string',
    hubId: 'int',
    hubName: 'string',
    serviceable: 'boolean',
    kml: 'string',
    type: 'string',
    addressId: 'string',
    title: 'string',
    subTitle: 'string',
    locality: 'string',
  },
  tracking: { utmSource: 'string', utmMedium: 'string', utmCampaign: 'string', appsflyerId: 'string' },
  user: {
    guestId: 'string',
    customerId: 'string',
    type: 'string',
    phone: 'string',
    sessionId: 'string',
    permissionsLocation: 'boolean',
  },
  widget: { widgetName: 'string', widgetId: 'string', widgetType: 'string', widgetTitle: 'string' },
  shipment: { shipmentId: 'string', shipmentNumber: 'int', shipmentType: 'string' },
  billDetails: {
    saving: 'float',
    handlingFee: 'float',
    deliveryFee: 'float',
    amount: 'float',
    discount: 'float',
  },
  slotDetails: { start: 'string', end: 'string' },
  coupon: { name: 'string', code: 'string' },
  backTransformationMetadata: { legacyEventsContext: 'string' },
} as const

const product = {
  productName: 'string',
  productId: 'string',
  quantity: 'int',
  productInteractionType: 'string',
  atcSuccess: 'boolean',
  rfcSuccess: 'boolean',
  variantName: 'string',
  price: 'float',
  discountedPrice: 'float',
  availability: 'string',
  serviceable: 'string',
  deliveryType: 'string',
} as const

const screenInfo = { cartId: 'string', productId: 'string' } as const
const screen = { screenName: 'string', screenInfo } as const
const position = { horizontalPosition: 'int', verticalPosition: 'int' } as const

const target = {
  ...header,
  ...contexts,
  ...screen,
  path: 'string',
  primaryPosition: position,
  secondaryPosition: position,
  targetContainerType: 'string',
  targetContainerId: 'string',
} as const

const interaction = { interactionName: 'string', interactionType: 'string' } as const

/** The fields of each record in the order in which they are sent. */
export const models: Record<EBEventName, Model> = {
  [EBEventName.PAGE_VIEWED]: { ...header, ...contexts, product },
  [EBEventName.SCREEN_VIEW]: {
    ...header,
    ...contexts,
    ...screen,
    product,
    viewType: 'string',
    referrerScreenName: 'string',
    referrerScreenInfo: { ...screenInfo, legacyEventSourceInfo: 'string' },
  },
  [EBEventName.IMPRESSION]: { ...target, product, impressionType: 'string' },
  [EBEventName.INTERACTION]: { ...target, product, ...interaction },
  [EBEventName.PRODUCT_IMPRESSION]: { ...target, ...product, impressionType: 'string' },
  [EBEventName.PRODUCT_INTERACTION]: { ...target, ...product, ...interaction },
}

const contextGroups = { ...contexts, product }
export const contextNames = Object.keys(contextGroups) as ContextName[]
type ContextName = keyof typeof contextGroups

/** What a page tells about itself and its parts. A value is sent as it is; null and undefined as the default. */
export type ContextValues = {
  [Name in ContextName]?: { [Field in keyof (typeof contextGroups)[Name]]?: unknown }
}
export type ScreenInfo = { [Field in keyof typeof screenInfo]?: unknown }
