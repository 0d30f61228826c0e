import type { IncomingHttpHeaders } from 'node:http'
import type { Shop } from './shop'

export type GrocerRequest = {
  /** The parts of the path that the route's pattern leaves open. */
  params: Record<string, string>
  query: URLSearchParams
  body: any
  headers: IncomingHttpHeaders
  shop: Shop
}

/** What a service answers, by method and path: `GET /orders/:id`. */
export type Routes = Record<string, (request: GrocerRequest) => unknown>
