import { type QueryClient, queryOptions } from '@tanstack/react-query'
import { ToastService } from '@/components/toast/ToastService'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { noAnswer, type Result } from '@/core/requests/requestResult'
import { LOAD_PATIENCE, within } from '@/core/utils/timing'
import { type CustomerKey, readCart, removeProductFromCart, updateCart } from './cartService'
import { type ProductId, quantityIn } from './records'

/** Requests have no time-out of their own. One that never ends must not hold up the cart for good. */
const PATIENCE = 10_000

const underway = new Set<Promise<void>>()
let changesSeen = 0
const see = () => void (changesSeen += 1)

/** The cart of one customer as the grocer has it. What was last read stays when a read fails. */
export const cartEntry = (customerKey: CustomerKey) =>
  queryOptions({
    queryKey: ['GET_CART_DATA_QUERY', customerKey],
    queryFn: () => betweenChanges(() => readInTime(customerKey)),
    networkMode: 'always',
    retry: 1,
  })

async function readInTime(customerKey: CustomerKey) {
  const cart = await within(PATIENCE, readCart(customerKey))
  if (!cart) throw new Error('The cart took too long')
  return cart
}

/** A read that crosses a change could bring back the quantity from before, so it is made again. */
export async function betweenChanges<Cart>(read: () => Promise<Cart>) {
  for (;;) {
    while (underway.size > 0) await Promise.all(underway)
    const seenBefore = changesSeen
    const cart = await read()
    if (changesSeen === seenBefore) return cart
  }
}

/** Reads of the cart wait for the change. Done when it has ended, or has taken too long. */
export function keepUnderway(change: Promise<unknown>) {
  see()
  change.then(see, see)
  const ended = within(PATIENCE, change).then(
    () => {},
    () => {},
  )
  underway.add(ended)
  void ended.then(() => underway.delete(ended))
  return ended
}

/** Gives the cart as it is after all changes, or nothing when it can't be read. */
export const refreshCart = (queryClient: QueryClient, customerKey = getPlatformValues().getCutomerKey()) =>
  queryClient.fetchQuery(cartEntry(customerKey)).catch(() => undefined)

type Outcome = Result & {
  /** How many the cart holds now, where the steps had to be counted from what it held. */
  quantity?: number
}

/** A customer's steps on one product. Those that come while a change is on its way wait, and then go as one. */
class ProductSteps {
  private steps = 0
  private next?: Promise<Outcome>
  private sent?: Promise<void>
  /** What the waiting steps start from. Unknown before the cart was read, and after a change that failed. */
  private held?: number

  constructor(
    private queryClient: QueryClient,
    private customerKey: CustomerKey,
    private productId: ProductId,
  ) {}

  /** `quantity` is how many there shall be after the step, as the customer sees the cart. */
  take(step: 1 | -1, quantity: number) {
    const isIdle = !this.next && !(this.sent && underway.has(this.sent))
    if (isIdle) this.held = this.isCartKnown() ? quantity - step : undefined
    this.steps += step
    return (this.next ??= this.change())
  }

  private async change(): Promise<Outcome> {
    await this.sent
    const isCounted = this.held === undefined
    const held = this.held ?? (await this.count())
    const wanted = Math.max(0, (held ?? 0) + this.steps)
    this.next = undefined
    this.steps = 0
    if (held === undefined) return tellRefusal(noAnswer)
    if (wanted === held) return { status: 'success', data: {}, quantity: held }

    this.held = wanted
    const request = this.send(wanted, wanted > held)
    this.sent = keepUnderway(request)
    const result = await request
    return isCounted ? { ...result, quantity: wanted } : result
  }

  private async send(quantity: number, isIncrease: boolean) {
    const result = await setQuantity(this.queryClient, this.customerKey, this.productId, quantity)
    if (result.status === 'error') this.held = undefined
    // A cart that says why it refuses more has not changed.
    const isUnchanged = result.status === 'error' && isIncrease && Boolean(result.body?.error)
    if (!isUnchanged) void refreshCart(this.queryClient, this.customerKey)
    return result
  }

  private isCartKnown() {
    return this.queryClient.getQueryData(cartEntry(this.customerKey).queryKey) !== undefined
  }

  private async count() {
    const cart = await refreshCart(this.queryClient, this.customerKey)
    return cart && quantityIn(cart, this.productId)
  }
}

/** Makes the cart hold so many of a product. The customer hears of it when it doesn't. */
export async function setQuantity(
  queryClient: QueryClient,
  customerKey: CustomerKey,
  productId: ProductId,
  quantity: number,
) {
  const request =
    quantity === 0
      ? removeProductFromCart(customerKey, productId)
      : updateCart(customerKey, { product_id: String(productId), quantity })
  const answer = await within(LOAD_PATIENCE, request)
  // The cart may take the change all the same.
  if (!answer) void request.then(see).then(() => refreshCart(queryClient, customerKey))
  return tellRefusal(answer ?? noAnswer)
}

/** A toast with the service's own words, if it refused. */
export function tellRefusal(result: Result) {
  if (result.status === 'error') ToastService.showToast(result.message)
  return result
}

const allSteps = new WeakMap<QueryClient, Map<string, ProductSteps>>()

export function stepsOn(queryClient: QueryClient, customerKey: CustomerKey, productId: ProductId) {
  const id = `${customerKey} ${productId}`
  const known = allSteps.get(queryClient) ?? new Map<string, ProductSteps>()
  const steps = known.get(id) ?? new ProductSteps(queryClient, customerKey, productId)
  allSteps.set(queryClient, known.set(id, steps))
  return steps
}
