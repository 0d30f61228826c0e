import { notifyManager } from '@tanstack/react-query'
import { ToastService } from '@/components/toast/ToastService'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { queryClient } from '@/core/requests/queryClient'
import { isConclusive, noAnswer, type Refusal, type Result } from '@/core/requests/requestResult'
import { createSignal } from '@/core/utils/createSignal'
import { saysAnything } from '@/core/utils/parsing'
import { cartEntry, lastReadCart, refreshCart } from './cart'
import { type CustomerKey, setQuantity } from './cartService'
import { doubtCart, expectChange, isCurrent, type Known, knownNow, sendChange } from './changes'
import { type ProductId, quantityIn } from './records'

export type StepEnd = {
  /**
   * Nothing is known of a step without an answer. The customer has been told of it, as of a refusal. What comes after
   * somebody else has signed in is no answer to them.
   */
  status: 'taken' | 'refused' | 'unanswered'
  /** How many the cart was to hold after the step. */
  quantity: number
}

/** Of steps that went as one, with what the cart held before them. */
type ChangeEnd = Pick<StepEnd, 'status'> & { held: number }

const counts = createSignal()
const tellLater = notifyManager.batchCalls(counts.emit)

/** Tells of everything that can change a count. */
export const subscribeToCounts = counts.subscribe

queryClient.getQueryCache().subscribe(({ type, query }) => {
  if (type === 'updated' && query.queryKey[0] === cartEntry('').queryKey[0]) tellLater()
})

/** What there is before the first read. */
const nothing: Known<number> = { value: 0, at: -1 }

/** A customer's steps on one product. Those that come while a change is on its way wait, and then go as one. */
class ProductSteps {
  private waiting = 0
  private sent: Promise<unknown> = Promise.resolve()
  private next?: Promise<ChangeEnd>
  /** What the cart holds by its last answer to a change, or will. */
  private asked?: Known<number>
  private isSending = false

  constructor(
    private customerKey: CustomerKey,
    private productId: ProductId,
  ) {}

  async take(step: 1 | -1): Promise<StepEnd> {
    this.waiting += step
    const { waiting } = this
    counts.emit()
    if (!this.next) {
      this.next = this.change()
      expectChange(this.next)
    }
    const { status, held } = await this.next
    return { status, quantity: Math.max(0, held + waiting) }
  }

  /** The cart as last read, and the steps that it doesn't know of yet. */
  count() {
    return Math.max(0, this.held().value + this.waiting)
  }

  isBusy() {
    return this.isSending || this.next !== undefined
  }

  private held(): Known<number> {
    const read = lastReadCart(this.customerKey)
    if (!read) return nothing
    if (this.asked && this.asked.at > read.at) return this.asked
    return { value: quantityIn(read.value, this.productId), at: read.at }
  }

  private async change(): Promise<ChangeEnd> {
    await this.sent
    if (!isCurrent(this.held())) await refreshCart(this.customerKey)
    const held = this.held()
    const wanted = this.count()
    this.waiting = 0
    this.next = undefined
    if (!isCurrent(held)) return this.end(noAnswer, held)
    if (wanted === held.value) return this.end({ status: 'success', data: {} }, held)

    const request = this.send(wanted)
    const asking = knownNow(wanted)
    this.asked = { value: wanted, at: Infinity }
    this.isSending = true
    this.sent = request
    const result = await request
    this.isSending = false
    this.asked = result.status === 'success' ? knownNow(wanted) : held
    // A cart that says why it refuses more has not changed.
    const isUnchanged =
      result.status === 'error' && result.isDeliberate && result.body.error && wanted > held.value
    // The host app may have changed it while the answer was on its way.
    if (!isCurrent(asking) || (result.status === 'error' && !isUnchanged)) doubtCart()
    if (!isUnchanged) void refreshCart(this.customerKey)
    return this.end(result, held)
  }

  private async send(wanted: number): Promise<Result> {
    const answer = await sendChange(() => setQuantity(this.customerKey, this.productId, wanted))
    if (isConclusive(answer)) return answer
    // Any other answer may mean anything. The cart itself tells.
    const cart = await refreshCart(this.customerKey)
    if (cart && quantityIn(cart, this.productId) === wanted) return { status: 'success', data: cart }
    return answer.status === 'error' && saysAnything(answer.body) ? answer : noAnswer
  }

  private end(result: Result, held: Known<number>): ChangeEnd {
    tellLater()
    if (getPlatformValues().getCutomerKey() !== this.customerKey)
      return { status: 'unanswered', held: held.value }
    if (result.status === 'error') tellRefusal(result)
    const status = result.status === 'success' ? 'taken' : result.body ? 'refused' : 'unanswered'
    return { status, held: held.value }
  }
}

/** In the service's own words, where it has any. */
export const tellRefusal = ({ message }: Refusal) => ToastService.showToast(message)

const allSteps = new Map<string, ProductSteps>()
const idOf = (customerKey: CustomerKey, productId: ProductId) => `${customerKey} ${productId}`

export function takeStep(customerKey: CustomerKey, productId: ProductId, step: 1 | -1) {
  const id = idOf(customerKey, productId)
  const steps = allSteps.get(id) ?? new ProductSteps(customerKey, productId)
  allSteps.set(id, steps)
  return steps.take(step)
}

export function countOf(customerKey: CustomerKey, productId: ProductId) {
  const steps = allSteps.get(idOf(customerKey, productId))
  if (steps) return steps.count()
  const read = lastReadCart(customerKey)
  return read ? quantityIn(read.value, productId) : 0
}

export const isStepUnderway = (customerKey: CustomerKey, productId: ProductId) =>
  allSteps.get(idOf(customerKey, productId))?.isBusy() ?? false
