import type { QueryClient } from '@tanstack/react-query'
import { host } from '@/core/host/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { LOAD_PATIENCE, within } from '@/core/utils/timing'
import { cartEntry, keepUnderway, refreshCart } from '@/shop/cart/cart'
import { type CustomerKey, updateCart } from '@/shop/cart/cartService'
import { type CartAnswer, quantitiesIn, quantityIn } from '@/shop/cart/records'
import { reOrderAllItems } from './orderHistory'
import type { HistoryShipmentItem } from './records'

type ClearAnswer = { status?: string; statusCode?: number } | null

/** After this long the customer can go on, while the cart is still being put right. */
const RESTORE_PATIENCE = 5000

/** Not so for a cart that could not be read. */
export const isEmpty = (cart?: CartAnswer) =>
  cart?.statusMessage === 'success' && Object.keys(quantitiesIn(cart)).length === 0

/**
 * Puts the items of an earlier order into the cart; one that holds something is emptied first, with `clearCart`.
 * Where that fails, the customer gets back the cart they had.
 */
export async function repeatOrder(
  queryClient: QueryClient,
  items: HistoryShipmentItem[],
  /** For a cart that holds something. */
  clearCart?: () => Promise<ClearAnswer>,
) {
  const customerKey = getPlatformValues().getCutomerKey()
  const held = queryClient.getQueryData(cartEntry(customerKey).queryKey)
  const isReady = !clearCart || (await clear(queryClient, clearCart))
  if (isReady && (await reorder(queryClient, items))) return true

  if (clearCart) await within(RESTORE_PATIENCE, bringBack(queryClient, customerKey, held))
  return false
}

// A request without an answer may have been taken all the same: then the cart itself tells.

async function clear(queryClient: QueryClient, clearCart: () => Promise<ClearAnswer>) {
  const answer = await within(LOAD_PATIENCE, clearCart()).catch(() => undefined)
  const isCleared = answer?.status === 'success' && answer.statusCode !== 400
  return isCleared || isEmpty(await refreshCart(queryClient))
}

async function reorder(queryClient: QueryClient, items: HistoryShipmentItem[]) {
  const request = reOrderAllItems(host.platform, items)
  void keepUnderway(request)
  const isTaken = await request
  const reading = refreshCart(queryClient)
  if (isTaken !== undefined) return isTaken
  const cart = await reading
  return Boolean(cart) && items.some(({ productId = '' }) => quantityIn(cart!, productId) > 0)
}

async function bringBack(queryClient: QueryClient, customerKey: CustomerKey, held?: CartAnswer) {
  const cart = await queryClient.fetchQuery({ ...cartEntry(customerKey), retry: 5 }).catch(() => undefined)
  if (!isEmpty(cart)) return
  for (const [product_id, quantity] of Object.entries(quantitiesIn(held))) {
    await keepUnderway(updateCart(customerKey, { product_id, quantity }))
  }
  await refreshCart(queryClient, customerKey)
}
