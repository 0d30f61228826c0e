import { registerEvent } from '../requests/legacy'
import type { Headers } from '../requests/send'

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

export const setupEvents = (commonProperties?: Properties) => new analytics(commonProperties)

export function setEventBusProperties(events: analytics | undefined, properties: Properties) {
  events?.triggerEventBusEvent(registerEvent, properties)
}
