import { notify } from '@/core/reporting/notify'
import { createSignal } from '@/core/utils/createSignal'
import { HapticEffect } from '@/core/utils/HapticEffect'
import { debounce } from '@/core/utils/timing'

/** Asks the owner to change the cart to the quantity after the step. True when it did. */
type Step = (quantity: number) => Promise<boolean>

export type Steps = { addToCart?: Step; removeFromCart?: Step }

type State = {
  count: number
  /** What the count was before the last step. */
  countBefore: number
  /** A step waits for its answer. */
  isBusy: boolean
}

/**
 * The count of an add-to-cart control. A burst of taps is one step, which shows at once and is undone when the cart
 * refuses it.
 */
export function createStepper(quantity = 0, onStep?: () => void) {
  let state: State = { count: quantity, countBefore: quantity, isBusy: false }
  let timesFollowed = 0
  const { subscribe, emit } = createSignal()

  const show = (change: Partial<State>) => {
    state = { ...state, ...change }
    emit()
  }

  async function step(difference: 1 | -1, ask: Step | undefined) {
    HapticEffect.trigger('impactMedium')
    const count = state.count + difference
    if (count < 0) return

    const timesFollowedBefore = timesFollowed
    show({ count, countBefore: state.count, isBusy: true })
    onStep?.()
    const isTaken = await succeeds(ask, count)
    const isUndone = !isTaken && timesFollowed === timesFollowedBefore
    show({ count: isUndone ? Math.max(0, state.count - difference) : state.count, isBusy: false })
  }

  return {
    startsEmpty: quantity === 0,

    plus: debounce(([ask]: [Step?]) => void step(1, ask)),
    minus: debounce(([ask]: [Step?]) => void step(-1, ask)),

    /** Drops its own count for the cart's. */
    follow(cartQuantity: number) {
      timesFollowed += 1
      if (cartQuantity !== state.count) show({ count: cartQuantity })
    },
    getState: () => state,
    subscribe,
  }
}

export type Stepper = ReturnType<typeof createStepper>

async function succeeds(ask: Step | undefined, quantity: number) {
  try {
    return Boolean(await ask?.(quantity))
  } catch (error) {
    // Requests fail with a text, and are reported where they fail.
    if (error instanceof Error) notify(error)
    return false
  }
}
