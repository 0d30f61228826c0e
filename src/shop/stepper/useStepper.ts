import { useEffect, useEffectEvent, useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { NativeEventListener } from '@/core/host/events'
import { useCartReadTime } from '@/shop/cart/cartQueries'
import type { Stepper } from './createStepper'

/** Lets a stepper follow the cart: when it was read again, and when the customer comes back to the screen. */
export function useStepper(stepper: Stepper, quantity: number) {
  const cartReadTime = useCartReadTime()
  const [timeAtStart] = useState(cartReadTime)
  const followCart = useEffectEvent(() => stepper.follow(quantity))

  useLayoutEffect(() => {
    // A cart without the product is older than the step that drew this control.
    if (quantity > 0 || cartReadTime !== timeAtStart) followCart()
  }, [quantity, cartReadTime, timeAtStart])
  useEffect(
    () =>
      NativeEventListener.addViewDidAppearListner(() => {
        // The cart's last known quantity is older than a step that waits for its answer.
        if (!stepper.getState().isBusy) followCart()
      }),
    [stepper],
  )

  return useSyncExternalStore(stepper.subscribe, stepper.getState)
}
