/*
 * Answers HTTP requests as a set of services whose shop lives in memory. A path under `-` steers
 * the grocer or fetches a picture; other requests are recorded, then checked for an intervention,
 * and only then routed to a service. Shop, records and interventions belong to one `createGrocer`
 * call, and a reset renews them together.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'
import { readJson, send } from './http'
import { createInterventions } from './interventions'
import { sendPicture } from './pictures/picture'
import { findRoute, withoutBase } from './routes'
import { services } from './services'
import { letPass } from './services/orders/order'
import { createShop } from './shop'

type Received = { service: string; method: string; path: string; headers: object; body: unknown; at: number }

/** A whole grocer on HTTP: `/grocer/<service key>/…` answers like that service, `/grocer/-/…` steers it. */
export function createGrocer() {
  let shop = createShop()
  let requests: Received[] = []
  const interventions = createInterventions()

  const steering: Record<string, (body: any) => unknown> = {
    'GET /requests': () => requests,
    'POST /next': interventions.add,
    'POST /wait': ({ minutes }) => letPass(shop, minutes),
    'POST /reset': () => {
      // The handlers read these variables at each request, so replacing them here is enough.
      shop = createShop()
      requests = []
      interventions.clear()
    },
  }

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const { method = 'GET', headers } = request
    const { pathname, searchParams: query, search } = new URL(request.url ?? '/', 'http://grocer')
    // `/grocer/L2/api/homepage` gives service `L2` and path `/api/homepage`.
    const [, service = '', path = ''] = /^\/grocer\/([^/]*)(.*)$/.exec(pathname) ?? []
    if (service === '-' && sendPicture(response, path)) return
    const body = await readJson(request)

    if (service === '-') {
      const steer = steering[`${method} ${path}`]
      return send(response, steer ? 200 : 404, steer?.(body) ?? {})
    }

    // Recorded before any intervention, so that dropped requests are listed too.
    requests.push({ service, method, path: path + search, headers, body, at: Date.now() })
    const plainPath = withoutBase(service, path)
    // An intervention may name the path with or without the service's base.
    const intervention = interventions.take(service, [path + search, plainPath + search])
    if (intervention) {
      const { delayMs = 0, drop, status, body: told } = intervention
      await new Promise((done) => setTimeout(done, delayMs))
      if (drop) return response.destroy()
      // A delay alone falls through to the usual answer.
      if (status || told !== undefined) return send(response, status ?? 200, told ?? {})
    }

    const route = findRoute(services[service] ?? {}, method, plainPath)
    if (!route) return send(response, 404, { status: 'error', message: `No answer to ${method} ${path}` })
    // Runs even when the answer is to be lost, so changes to the shop remain.
    const told = route.answer({ params: route.params, query, body: body ?? {}, headers, shop })
    return intervention?.lose ? response.destroy() : send(response, 200, told)
  }

  return (request: IncomingMessage, response: ServerResponse) => {
    answer(request, response).catch((error: Error) => {
      // A customer who leaves in the middle of a request is nobody's fault.
      if (request.complete) console.error(error)
      // Headers can go out only once.
      if (!response.headersSent) send(response, 500, { status: 'error', message: error.message })
    })
  }
}
