import { ToastService } from '@/components/toast/ToastService'
import { host } from '@/core/host/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { isConclusive, type Result } from '@/core/requests/requestResult'
import { hostScreens } from '@/core/screens/hostScreens'
import { within } from '@/core/utils/timing'
import { changeCart, currentCart, refreshCart } from '@/shop/cart/cart'
import { clearProductsFromCart, type CustomerKey, setQuantity } from '@/shop/cart/cartService'
import { subscribeToChanges } from '@/shop/cart/changes'
import { type CartAnswer, quantitiesIn, quantityIn } from '@/shop/cart/records'
import { isReordered, reOrderAllItems } from './orderHistory'
import type { HistoryShipmentItem } from './records'

/** After this long the customer can go on, while the cart is still being put right. */
const RESTORE_PATIENCE = 5000

/** Not so for a cart that could not be read. */
export const isEmpty = (cart?: CartAnswer) =>
  cart?.statusMessage === 'success' && Object.keys(quantitiesIn(cart)).length === 0

let repeats = 0
/** The repeat that has had the cart to itself since it read it. No other knows what the customer wants in it. */
let alone: object | undefined
subscribeToChanges((author) => {
  if (author !== alone) alone = undefined
})

/**
 * Puts the items of an earlier order into the cart; what that holds goes first. Where one of both fails, the customer
 * gets back the cart they had, as long as they stay with the page and nothing else changes it. Tells whether it
 * has worked, unless another repeat has begun since.
 */
export async function repeatOrder(items: HistoryShipmentItem[], isInFront = () => true) {
  const customerKey = getPlatformValues().getCutomerKey()
  const turn = ++repeats
  alone = undefined
  const cart = await currentCart(customerKey)
  if (turn !== repeats) return
  // What nobody has read can't be brought back.
  if (!cart) return false
  const held = quantitiesIn(cart)
  const author = (alone = {})
  const { visits } = hostScreens
  const isAlone = () => alone === author && hostScreens.visits === visits && isInFront()
  // The service fills the cart of whoever is signed in by then.
  const isWanted = () => turn === repeats && getPlatformValues().getCutomerKey() === customerKey

  let hasFailed = false
  let restoring = Promise.resolve()
  const putRight = () => (restoring = restoring.then(bringBack))
  // What the cart takes only now has come too late for the customer.
  const onLate = ({ status }: Result) => hasFailed && status === 'success' && isAlone() && putRight()

  // A request without an answer may have been taken all the same: then the cart itself tells.
  async function clear() {
    const answer = await changeCart(() => clearProductsFromCart(customerKey), { author, onLate })
    return (
      (answer.status === 'success' && answer.data.status === 'success') ||
      isEmpty(await refreshCart(customerKey))
    )
  }
  async function reorder() {
    const answer = await changeCart(() => reOrderAllItems(host.platform, items), { author, onLate })
    const cart = await refreshCart(customerKey)
    if (isConclusive(answer)) return isReordered(answer)
    return items.every(({ productId = '' }) => quantityIn(cart, productId) > 0)
  }

  async function bringBack() {
    const wanted = { ...Object.fromEntries(items.map(({ productId = '' }) => [productId, 0])), ...held }
    let cart = await readPatiently(customerKey)
    for (let tries = 0; cart && tries < 2 && isAlone(); tries++) {
      const differing = Object.entries(wanted).filter(([id, quantity]) => quantityIn(cart, id) !== quantity)
      if (differing.length === 0) return
      for (const [id, quantity = 0] of differing) {
        if (isAlone()) await changeCart(() => setQuantity(customerKey, id, quantity), { author })
      }
      cart = await readPatiently(customerKey)
    }
    const isShort = Object.entries(held).some(([id, quantity = 0]) => quantityIn(cart, id) < quantity)
    if (isShort && isWanted())
      ToastService.showToast('Some items of your cart may be missing. Please check your cart.')
  }

  if ((isEmpty(cart) || (await clear())) && isWanted() && (await reorder())) return true
  hasFailed = true
  await within(RESTORE_PATIENCE, putRight())
  if (turn === repeats) return false
}

const readPatiently = async (customerKey: CustomerKey) =>
  (await refreshCart(customerKey)) ?? (await refreshCart(customerKey)) ?? (await refreshCart(customerKey))
