import type { GrocerRequest } from '../../types'

/** Whose cart a request is about. Each service names the customer in its own way. */
export const customerOf = ({ query, body }: GrocerRequest) =>
  query.get('customerKey') ?? query.get('customer_key') ?? String(body.customer_key)

export const addressOf = ({ headers }: GrocerRequest) => Number(headers.address_id)
