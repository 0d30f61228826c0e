import { useQuery } from '@tanstack/react-query'
import { useState, useSyncExternalStore } from 'react'
import { useCustomerKey } from '@/core/launch/customer'
import { createBurst } from './burst'
import { cartEntry } from './cart'
import type { ProductId } from './records'
import { countOf, isStepUnderway, type StepEnd, subscribeToCounts, takeStep } from './steps'

const READ_AGAIN = 10_000

/** The cart as the grocer has it. What a bad network kept from it is read before long. */
export const useCartQuery = () =>
  useQuery({
    ...cartEntry(useCustomerKey()),
    select: ({ value }) => value,
    refetchInterval: ({ state }) => state.status === 'error' && READ_AGAIN,
  })

/**
 * How many of one product there are, the customer's last steps included. Leaves it to others to read the cart: a list
 * mounts many of these while it scrolls.
 */
export function useCartQuantity(productId: ProductId) {
  const customerKey = useCustomerKey()
  return useSyncExternalStore(subscribeToCounts, () => countOf(customerKey, productId))
}

/** Whether there is any of a product. A caller that `isSure` already isn't drawn again when that changes. */
export function useIsInCart(productId: ProductId, isSure: boolean) {
  const customerKey = useCustomerKey()
  return useSyncExternalStore(subscribeToCounts, () => isSure || countOf(customerKey, productId) > 0)
}

/** The count for a control that shows steps on their way. */
export function useCartCount(productId: ProductId) {
  const customerKey = useCustomerKey()
  const isBusy = useSyncExternalStore(subscribeToCounts, () => isStepUnderway(customerKey, productId))
  return useRollingCount(useCartQuantity(productId), isBusy)
}

/** Remembers what a count was before its last change, to roll from there once it is settled. */
export function useRollingCount(count: number, isBusy: boolean) {
  const [last, setLast] = useState({ count, countBefore: count, isBusy, hasChanged: false })
  if (last.count === count && last.isBusy === isBusy) return last

  // Until a step has ended, the count from before it is the one that a refusal brings back.
  const countBefore = last.isBusy ? last.countBefore : last.count
  const next = { count, countBefore, isBusy, hasChanged: true }
  setLast(next)
  return next
}

/** A step as it is taken, for what the page does or reports along with it. */
export type Step = {
  kind: 'add' | 'remove'
  /** How many there are after it, as the customer sees the cart. */
  quantity: number
  end: Promise<StepEnd>
}

export type OnStep = (step: Step) => void

/** Changes how many of a product the cart holds. A burst of taps is one step. */
export function useCart(productId: ProductId, onStep?: OnStep) {
  const customerKey = useCustomerKey()
  const [{ more, less }] = useState(() => ({ more: createBurst(), less: createBurst() }))

  const step = (kind: Step['kind']) => {
    const held = countOf(customerKey, productId)
    if (kind === 'remove' && held === 0) return
    const difference = kind === 'add' ? 1 : -1
    const end = takeStep(customerKey, productId, difference)
    onStep?.({ kind, quantity: held + difference, end })
  }
  return {
    addToCart: () => more(() => step('add')),
    removeFromCart: () => less(() => step('remove')),
  }
}
