import { isPlainObject } from '@/core/utils/isPlainObject'
import { AnalyticsContainerType, EBEventName, EventName } from '../vocabulary'
import type { EventData } from './mergeEventData'
import { AvroDefaultValues, type Model, models } from './models'

export type SendOptions = { forceProductInteractionSchema?: boolean }

const { PAGE_VIEWED, SCREEN_VIEW, INTERACTION, IMPRESSION, PRODUCT_INTERACTION, PRODUCT_IMPRESSION } =
  EBEventName

/** The name under which the event bus takes an event, none where it takes no such event. */
function eventBusName(
  { eventName, targetContainerType }: EventData,
  options?: SendOptions,
): EBEventName | undefined {
  const isProduct = targetContainerType === AnalyticsContainerType.item.product
  switch (eventName) {
    case EventName.PAGE_VIEWED:
      return PAGE_VIEWED
    case EventName.SCREEN_VIEW:
      return SCREEN_VIEW
    case EventName.IMPRESSION:
      return isProduct ? PRODUCT_IMPRESSION : IMPRESSION
    case EventName.INTERACTION:
      return isProduct || options?.forceProductInteractionSchema ? PRODUCT_INTERACTION : INTERACTION
  }
}

/** The version of the record models that each environment's event bus has. */
const getScmVersion = (environment?: string) => (environment === 'QA' ? 1 : 0)

function shape(event: EventData, model: Model): EventData {
  const fieldOf = ([name, type]: [string, Model[string]]) => {
    const value = event[name]
    if (typeof type === 'string') return [name, value ?? AvroDefaultValues[type]]
    return [name, shape(isPlainObject(value) ? value : {}, type)]
  }
  return Object.fromEntries(Object.entries(model).map(fieldOf))
}

/** The event as the event bus takes it: exactly the fields of its model, each with a value. */
export function toEventBusRecord(event: EventData, environment?: string, options?: SendOptions) {
  const eventName = eventBusName(event, options)
  if (!eventName) return undefined
  const isProductRecord = eventName === PRODUCT_IMPRESSION || eventName === PRODUCT_INTERACTION
  const productFields = isProductRecord ? (event.product as EventData) : {}
  const scmVersion = getScmVersion(environment)
  const record = shape({ ...event, ...productFields, eventName, scmVersion }, models[eventName])
  return { ...record, backTransformationMetadata: { legacyEventsContext: legacyContext(record.location) } }
}

/** What older readers of the events look for, as one text. */
function legacyContext(location: unknown) {
  const { latitude, longitude } = location as EventData
  return JSON.stringify({
    selected_lat: latitude,
    selected_long: longitude,
    backTransformedFrameworkEvent: 'NA',
  })
}
