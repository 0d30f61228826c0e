import { useEffect, useEffectEvent, useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { NativeEventListener } from '@/core/host/events'
import { notify } from '@/core/reporting/notify'
import { createSignal } from '@/core/utils/createSignal'
import { HapticEffect } from '@/core/utils/HapticEffect'
import { debounce } from '@/core/utils/timing'
import { keepUnderway } from '@/shop/cart/cart'

/**
 * Asks the owner to change the cart to the quantity after the step. True when it did, or how many there are now where
 * that is another number.
 */
type Step = (quantity: number) => Promise<boolean | number | undefined>

export type Steps = { addToCart?: Step; removeFromCart?: Step }

type State = {
  count: number
  /** What the count was before the last step. */
  countBefore: number
  /** A step waits for its answer. */
  isBusy: boolean
  /** There is a count to show, there was one, or there will be. */
  isOpen: boolean
  /** The first tap of a closed control waits for more of them. */
  isOpening: boolean
}

type Options = {
  /** A step shows at once, and is undone when the cart refuses it. Otherwise the count waits for its owner. */
  isAhead?: boolean
}

/** The count of an add-to-cart control. A burst of taps is one step. */
export function createStepper(quantity = 0, { isAhead = true }: Options = {}) {
  let state: State = {
    count: quantity,
    countBefore: quantity,
    isBusy: false,
    isOpen: quantity > 0,
    isOpening: false,
  }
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
    if (!isAhead) {
      show({ countBefore: state.count, isBusy: true })
      await answerTo(ask, count)
      return show({ isBusy: false })
    }

    const timesFollowedBefore = timesFollowed
    show({ count, countBefore: state.count, isBusy: true, isOpen: true, isOpening: false })
    const answer = await answerTo(ask, count)
    const isUndone = answer === false && timesFollowed === timesFollowedBefore
    const countNow = isUndone ? Math.max(0, state.count - difference) : state.count
    show({ count: typeof answer === 'number' ? answer : countNow, isBusy: false })
  }

  /** Reads of the cart wait from the first tap on: the customer may open the cart before the burst has ended. */
  function burst(difference: 1 | -1) {
    let end: (() => void) | undefined
    const run = debounce(([ask]: [Step?]) => {
      void step(difference, ask)
      end?.()
      end = undefined
    })
    return (ask?: Step) => {
      if (!end) void keepUnderway(new Promise<void>((resolve) => (end = resolve)))
      run(ask)
    }
  }

  return {
    plus: burst(1),
    minus: burst(-1),

    /** For a control that opens before its first step has begun. */
    open: () => show({ isOpen: true, isOpening: true }),
    /** Drops its own count for the owner's. */
    follow(count: number) {
      timesFollowed += 1
      if (count === state.count) return
      const countBefore = state.isBusy ? state.countBefore : state.count
      show({ count, countBefore, isOpen: state.isOpen || count > 0 })
    },
    getState: () => state,
    subscribe,
  }
}

export type Stepper = ReturnType<typeof createStepper>

async function answerTo(ask: Step | undefined, quantity: number) {
  try {
    return (await ask?.(quantity)) ?? false
  } catch (error) {
    // Requests fail with a text, and are reported where they fail.
    if (error instanceof Error) notify(error)
    return false
  }
}

/**
 * Lets a stepper follow its owner: when that has told the quantity, be it the same again, and when the customer comes
 * back to the screen.
 */
export function useStepper(stepper: Stepper, quantity: number, toldAt?: number) {
  const [toldAtStart] = useState(toldAt)
  const follow = useEffectEvent(() => stepper.follow(quantity))

  useLayoutEffect(() => {
    // An owner that knew of nothing then was told before the step that drew this control.
    if (quantity > 0 || toldAt !== toldAtStart) follow()
  }, [quantity, toldAt, toldAtStart])
  useEffect(
    () =>
      NativeEventListener.addViewDidAppearListner(() => {
        // The last known quantity is older than a step that waits for its answer.
        if (!stepper.getState().isBusy) follow()
      }),
    [stepper],
  )

  return useSyncExternalStore(stepper.subscribe, stepper.getState)
}
