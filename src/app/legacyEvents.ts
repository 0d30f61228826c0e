import { setupEvents } from '@/framework/click-stream/postedEvents'
import { host } from '@/core/host/host'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'

/** The analytics objects of the pages that still post their events to an address from the launch data. */
export function _legacyEvents({
  data,
  eventProps,
  eventBusProperties,
  eventbusEventProps,
}: LaunchProperties) {
  const eventBusAnalytics = setupEvents(host.platform === 'android' ? eventBusProperties : eventbusEventProps)
  eventBusAnalytics.setEventBusUrl(data.baseUrls?.EVENT_BUS_BASE_URL ?? '')
  eventBusAnalytics.setEventBusCommonHeaders({
    token: data.authToken,
    customerKey: data.customerKey,
    hubid: data.hubId,
    source: host.platform,
    clientId: data.EVENT_BUS_CLIENT_ID,
  })
  const pair = { analytics: setupEvents(eventProps), eventBusAnalytics }
  return () => pair
}
