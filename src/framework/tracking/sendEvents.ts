import { AnalyticsCore } from './AnalyticsCore'
import {
  baseImpressionSchema,
  baseInteractionSchema,
  basePageViewEventSchema,
  baseScreenViewEventSchema,
} from './records/defaultEvents'
import type { SendOptions } from './records/eventBusRecord'
import { type EventData, mergeEventData } from './records/mergeEventData'

const sender = (defaults: EventData) => (event: EventData, options?: SendOptions) =>
  AnalyticsCore.sendEvent(mergeEventData([defaults, event]), options)

export const sendPageViewEventCommon = sender(basePageViewEventSchema)
export const sendScreenViewEvent = sender(baseScreenViewEventSchema)
export const sendInteractionEvent = sender(baseInteractionSchema)
export const sendImpressionEvent = sender(baseImpressionSchema)
