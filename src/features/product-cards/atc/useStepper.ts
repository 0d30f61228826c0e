import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import { NativeEventListener } from '@/core/host/events'
import { useCartReadTime } from '../cart/cartQueries'
import type { Stepper, Steps } from './createStepper'

/** Lets a stepper follow the cart: when it was read again, and when the customer comes back to the screen. */
export function useStepper(stepper: Stepper, quantity: number, { addToCart, removeFromCart }: Steps) {
  const cartReadTime = useCartReadTime()
  const followCart = useEffectEvent(() => stepper.follow(quantity))

  useEffect(() => stepper.setOwner({ addToCart, removeFromCart }), [stepper, addToCart, removeFromCart])
  useEffect(() => followCart(), [quantity, cartReadTime])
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
