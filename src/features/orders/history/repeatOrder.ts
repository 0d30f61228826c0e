import { ToastService } from '@/components/toast/ToastService'
import { host } from '@/core/host/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import type { Result } from '@/core/requests/requestResult'
import { within } from '@/core/utils/timing'
import { changeCart, currentCart, refreshCart } from '@/shop/cart/cart'
import { clearProductsFromCart, type CustomerKey, setQuantity } from '@/shop/cart/cartService'
import { type CartAnswer, quantitiesIn, quantityIn } from '@/shop/cart/records'
import { isReordered, reOrderAllItems } from './orderHistory'
import type { HistoryShipmentItem } from './records'

/** After this long the customer can go on, while the cart is still being put right. */
const RESTORE_PATIENCE = 5000

/** Not so for a cart that could not be read. */
export const isEmpty = (cart?: CartAnswer) =>
  cart?.statusMessage === 'success' && Object.keys(quantitiesIn(cart)).length === 0

type Quantities = ReturnType<typeof quantitiesIn>

/**
 * Puts the items of an earlier order into the cart; what that holds goes first. Where one of both fails, the customer
 * gets back the cart they had.
 */
export async function repeatOrder(items: HistoryShipmentItem[]) {
  const customerKey = getPlatformValues().getCutomerKey()
  const cart = await currentCart(customerKey)
  // What nobody has read can't be brought back.
  if (!cart) return false
  const held = quantitiesIn(cart)
  const underway = new Set<Promise<unknown>>()
  const send = (request: Promise<Result>) =>
    changeCart(() => {
      underway.add(request)
      return request.finally(() => underway.delete(request))
    })

  // A request without an answer may have been taken all the same: then the cart itself tells.
  async function clear() {
    const answer = await send(clearProductsFromCart(customerKey))
    return answer.status === 'success' || isEmpty(await refreshCart(customerKey))
  }
  async function reorder() {
    const answer = await send(reOrderAllItems(host.platform, items))
    const cart = await refreshCart(customerKey)
    if (answer.status === 'success' || answer.body) return isReordered(answer)
    return items.some(({ productId = '' }) => cart && quantityIn(cart, productId) > 0)
  }

  // The service fills the cart of whoever is signed in by then.
  const isHere = () => getPlatformValues().getCutomerKey() === customerKey
  if ((isEmpty(cart) || (await clear())) && isHere() && (await reorder())) return true

  async function putRight() {
    if (await bringBack(customerKey, held, items)) return
    ToastService.showToast('Some items of your cart may be missing. Please check your cart.')
  }
  const restoring = putRight()
  await within(RESTORE_PATIENCE, restoring)
  // What the cart takes only now has come too late for the customer.
  if (underway.size > 0) void Promise.allSettled([restoring, ...underway]).then(putRight)
  return false
}

/** False where the cart may hold less than the customer had. */
async function bringBack(customerKey: CustomerKey, held: Quantities, items: HistoryShipmentItem[]) {
  const cart = await readPatiently(customerKey)
  if (!cart) return Object.keys(held).length === 0
  const ordered = items.map(
    ({ productId = '', productQuantity }) => [productId, Number(productQuantity)] as const,
  )
  const surplus = ordered.filter(
    ([id, quantity]) => quantityIn(cart, id) === quantity && held[id] !== quantity,
  )
  await hold(customerKey, Object.fromEntries(surplus.map(([id]) => [id, held[id] ?? 0])))

  const left = await readPatiently(customerKey)
  if (!left) return false
  if (!isEmpty(left)) return true
  return (await hold(customerKey, held)) || (await hold(customerKey, held))
}

const readPatiently = async (customerKey: CustomerKey) =>
  (await refreshCart(customerKey)) ?? (await refreshCart(customerKey)) ?? (await refreshCart(customerKey))

/** Makes the cart hold so many of each. True when it does. */
async function hold(customerKey: CustomerKey, wanted: Quantities) {
  const differing = async () => {
    const cart = await readPatiently(customerKey)
    return Object.entries(wanted).filter(([id, quantity]) => !cart || quantityIn(cart, id) !== quantity)
  }
  for (const [id, quantity = 0] of await differing()) {
    await changeCart(() => setQuantity(customerKey, id, quantity))
  }
  return (await differing()).length === 0
}
