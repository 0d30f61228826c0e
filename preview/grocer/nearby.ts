import type { IncomingMessage, ServerResponse } from 'node:http'
import { createGrocer } from './grocer'
import type { Intervention } from './interventions'

export type Asked = { method?: string; headers?: Record<string, string>; body?: string }

/** A grocer in the caller's own process, without a network between them: it lives by the caller's clock. */
export function createNearbyGrocer() {
  const serve = createGrocer()

  const ask = (url: string, { method = 'GET', headers = {}, body }: Asked = {}) =>
    new Promise<{ status: number; text: string }>((resolve, reject) => {
      // Node gives header names in lower case, so handlers may look them up that way.
      const lowerCase = Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value])
      const request = {
        url,
        method,
        headers: Object.fromEntries(lowerCase),
        // `readJson` loops over the request and joins Buffers; without a body it gets nothing and
        // returns undefined.
        async *[Symbol.asyncIterator]() {
          if (body) yield Buffer.from(body)
        },
      }
      let status = 200
      const response = {
        writeHead(code: number) {
          status = code
          // Returned because `send` chains `end` onto it.
          return response
        },
        end: (text = '') => resolve({ status, text }),
        // A dropped connection rejects, as a failed fetch does.
        destroy: () => reject(new TypeError('Network request failed')),
      }
      serve(request as unknown as IncomingMessage, response as unknown as ServerResponse)
    })

  const steer = (path: string, body: object) =>
    ask(`/grocer/-/${path}`, { method: 'POST', body: JSON.stringify(body) })

  return {
    ask,
    next: (intervention: Intervention) => steer('next', intervention),
    reset: () => steer('reset', {}),
    requests: async (): Promise<any[]> => JSON.parse((await ask('/grocer/-/requests')).text),
  }
}
