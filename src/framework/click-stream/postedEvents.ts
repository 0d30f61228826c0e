import { notify } from '@/core/reporting/notify'
import { type Headers, send } from '@/core/requests/send'
import { settings } from '@/core/settings'

type Properties = Record<string, unknown>

type Sender = (address: string, headers: Headers | undefined, properties: Properties) => unknown

/** The events of the free-gift page, posted to an address that the host gives at launch. */
export class analytics {
  eventBusUrl = ''
  commonHeaders?: Headers

  constructor(readonly commonProperties: Properties | undefined) {}

  setEventBusUrl(address: string) {
    this.eventBusUrl = address
  }

  setEventBusCommonHeaders(headers: Headers) {
    this.commonHeaders = headers
  }

  triggerEventBusEvent(send: Sender, properties: Properties) {
    send(this.eventBusUrl, this.commonHeaders, { ...this.commonProperties, ...properties })
  }
}

/** Posts one event of the free-gift page. A failure is reported and goes no further. */
async function registerEvent(address: string, headers: Headers | undefined, body: Properties) {
  try {
    const answer = await send({
      url: address,
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers, 'sec-token': settings.legacyEventBusToken },
      body: JSON.stringify(body),
    })
    await answer.json()
  } catch (error) {
    notify(error)
  }
}

export const setupEvents = (commonProperties?: Properties) => new analytics(commonProperties)

export function setEventBusProperties(events: analytics | undefined, properties: Properties) {
  events?.triggerEventBusEvent(registerEvent, properties)
}
