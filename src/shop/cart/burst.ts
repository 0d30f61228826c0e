import { HapticEffect } from '@/core/utils/HapticEffect'
import { debounce } from '@/core/utils/timing'
import { expectTaps } from './changes'

/** Taps that follow each other quickly are one step. The customer may open the cart, or leave it, before they have ended. */
export function createBurst() {
  let end: (() => void) | undefined
  const run = debounce(([step]: [() => void]) => {
    HapticEffect.trigger('impactMedium')
    step()
    end?.()
    end = undefined
  })
  return (step: () => void) => {
    if (!end) expectTaps(new Promise<void>((resolve) => (end = resolve)))
    run(step)
  }
}
