import { queryOptions } from '@tanstack/react-query'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { queryClient } from '@/core/requests/queryClient'
import type { Result } from '@/core/requests/requestResult'
import { within } from '@/core/utils/timing'
import {
  doubtCart,
  isUnchanged,
  readAfterTaps,
  sendChange,
  type Sender,
  subscribeToLateChanges,
} from './changes'
import { type CustomerKey, readCart } from './cartService'

const PATIENCE = 10_000

/** The cart of one customer as the grocer has it. What was last read stays when a read fails. */
export const cartEntry = (customerKey: CustomerKey) =>
  queryOptions({
    queryKey: ['GET_CART_DATA_QUERY', customerKey],
    queryFn: () => readAfterTaps(() => readInTime(customerKey)),
    retry: 1,
    // Cards show it without keeping it.
    gcTime: Infinity,
  })

async function readInTime(customerKey: CustomerKey) {
  const cart = await within(PATIENCE, readCart(customerKey))
  if (!cart) throw new Error('The cart took too long')
  return cart
}

export const lastReadCart = (customerKey: CustomerKey) =>
  queryClient.getQueryData(cartEntry(customerKey).queryKey)

/** Gives the cart as it is after all changes, or nothing when it can't be read. */
export const refreshCart = (customerKey = getPlatformValues().getCutomerKey()) =>
  queryClient.fetchQuery(cartEntry(customerKey)).then(
    ({ value }) => value,
    () => undefined,
  )

subscribeToLateChanges(() => void refreshCart())

/** The same, without a read where nothing can have changed the cart since the last one. */
export function currentCart(customerKey = getPlatformValues().getCutomerKey()) {
  const known = lastReadCart(customerKey)
  return isUnchanged(known) ? Promise.resolve(known!.value) : refreshCart(customerKey)
}

/**
 * The one way for requests that change a cart, or may: what was read before counts no more, and reads wait for them. An
 * answer that comes too late for the customer has the cart read again.
 */
export async function changeCart<Answer extends Result>(send: () => Promise<Answer>, sender?: Sender) {
  doubtCart()
  const answer = await sendChange(send, sender)
  doubtCart()
  return answer
}
