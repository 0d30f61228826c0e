import { type ClickStreamRecord, EventType, sendUserEvent } from '@/framework/click-stream/clickStream'

const eventTypes: EventType[] = [EventType.PAGE_VIEWED, EventType.WIDGET_VIEWED_EVENT_TYPE, EventType.CLICKED]

export function ordersAnalytics(eventType: EventType, fields: ClickStreamRecord) {
  if (eventTypes.includes(eventType)) sendUserEvent({ eventType, ...fields })
}

/** Events count from 1 and say 0 where there is no place to name. */
export const positionOf = (index?: number | null) => (typeof index === 'number' ? index + 1 : 0)
