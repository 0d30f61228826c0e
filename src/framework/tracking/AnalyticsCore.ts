import { host } from '@/core/host/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { notify } from '@/core/reporting/notify'
import { newFetchWrapper } from '@/core/requests/newFetchWrapper'
import { settings } from '@/core/settings'
import { bundleVersion } from '@/core/utils/packageManifest'
import { type SendOptions, toEventBusRecord } from './records/eventBusRecord'
import { transformCommonAttributes } from './records/hostAttributes'
import { type EventData, mergeEventData } from './records/mergeEventData'

const clientId: Record<string, string | undefined> = { Production: '52', QA: '74', Dev2: '0' }

/** The event with what the host knows about the customer, the bundle and the time of the send. */
function addCommonEventData(event: EventData) {
  const completed = mergeEventData([transformCommonAttributes(host.getCommonEventAttributes() ?? {}), event])
  const { buildName = 'NA' } = completed.app as { buildName?: string }
  return mergeEventData([
    completed,
    {
      eventTime: Date.now(),
      app: {
        bundleName: buildName === 'NA' ? 'NA' : `${buildName}@${bundleVersion}`,
        bundleNumber: bundleVersion,
      },
    },
  ])
}

async function post(record: EventData, environment: string | undefined) {
  await newFetchWrapper({
    service: 'EventBus',
    path: 'ext/v1/e/s',
    method: 'POST',
    options: {
      clientId: environment && clientId[environment],
      'sec-token': host.getEventSecToken() || settings.eventBusToken,
    },
    body: record,
  })
}

export const AnalyticsCore = {
  /** Posts one event and forgets it. Whatever goes wrong, the page that sent it never learns of it. */
  sendEvent(event: EventData, options?: SendOptions) {
    try {
      const environment = getPlatformValues().getValue('env')
      const record = toEventBusRecord(addCommonEventData(event), environment, options)
      // The request layer has reported a failed post.
      if (record) post(record, environment).catch(() => {})
    } catch (error) {
      notify(error)
    }
  },
}
