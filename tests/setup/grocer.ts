import { createServer, request, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { text } from 'node:stream/consumers'
import type { Intervention } from '../../preview/grocer/interventions'
import { createGrocer } from '../../preview/grocer/grocer'

type Asked = { method?: string; headers?: Record<string, string>; body?: string }

/** Lets the test's requests to `/grocer/…` reach a pretend grocer of its own. */
export function openGrocer() {
  let server: Server

  const ask = (path: string, { method = 'GET', headers, body }: Asked = {}) =>
    new Promise<Pick<Response, 'status' | 'ok' | 'json'>>((resolve, reject) => {
      const { port } = server.address() as AddressInfo
      // Node sends no body with a DELETE whose length is unknown.
      const length = { 'content-length': Buffer.byteLength(body ?? '') }
      request({ port, path, method, headers: { ...headers, ...length }, agent: false }, async (answer) => {
        const json = JSON.parse(await text(answer))
        const status = answer.statusCode ?? 0
        resolve({ status, ok: status >= 200 && status < 300, json: async () => json })
      })
        .on('error', reject)
        .end(body)
    })

  beforeAll(async () => {
    server = createServer(createGrocer())
    await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening))
  })
  beforeEach(() => {
    global.fetch = ask as unknown as typeof fetch
  })
  afterEach(() => ask('/grocer/-/reset', { method: 'POST', body: '{}' }))
  afterAll(() => void server.close())

  return {
    next: (intervention: Intervention) =>
      ask('/grocer/-/next', { method: 'POST', body: JSON.stringify(intervention) }),
    requests: async (): Promise<any[]> => (await ask('/grocer/-/requests')).json(),
  }
}
