import type { IncomingMessage, ServerResponse } from 'node:http'
import type { Intervention } from '../../preview/grocer/interventions'
import { createGrocer } from '../../preview/grocer/grocer'

type Asked = { method?: string; headers?: Record<string, string>; body?: string }

/** Lets the test's requests to `/grocer/…` reach a pretend grocer of its own, which lives by the test's clock. */
export function openGrocer() {
  const serve = createGrocer()

  const ask = (url: string, { method = 'GET', headers = {}, body }: Asked = {}) =>
    new Promise<Response>((resolve, reject) => {
      const lowerCase = Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value])
      const request = {
        url,
        method,
        headers: Object.fromEntries(lowerCase),
        async *[Symbol.asyncIterator]() {
          if (body) yield Buffer.from(body)
        },
      }
      let status = 200
      const response = {
        writeHead(code: number) {
          status = code
          return response
        },
        end: (text: string) => resolve(new Response(text, { status })),
        destroy: () => reject(new TypeError('Network request failed')),
      }
      serve(request as unknown as IncomingMessage, response as unknown as ServerResponse)
    })

  beforeEach(() => {
    global.fetch = ask as unknown as typeof fetch
  })
  afterEach(() => ask('/grocer/-/reset', { method: 'POST', body: '{}' }))

  return {
    next: (intervention: Intervention) =>
      ask('/grocer/-/next', { method: 'POST', body: JSON.stringify(intervention) }),
    requests: async (): Promise<any[]> => (await ask('/grocer/-/requests')).json(),
  }
}
