import { BaseAnalytics, EventName, EventType, hostEventName } from '@/framework/click-stream/clickStream'
import { bucketId } from '@/framework/click-stream/listingEvents'

type Fields = { clickName: string; context?: object | string; [field: string]: unknown }

const clicks: Partial<Record<EventName, string>> = {
  [EventName.FILTER_APPLIED]: 'filter applied',
  [EventName.FILTER_CLICKED]: 'filter',
}

export function filterAnalytics(event: EventName, { context, ...fields }: Fields) {
  const clickname = clicks[event]
  if (!clickname) return
  BaseAnalytics.sendAnalyticsEvent({
    eventType: EventType.CLICKED,
    eventName: hostEventName(EventName.CLICK_STREAM),
    bucketId,
    clickname,
    clickType: 'button',
    secondaryIndex: 0,
    sourceType: 'click',
    ...fields,
    context: typeof context === 'object' ? JSON.stringify(context) : context,
  })
}
