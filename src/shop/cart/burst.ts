import { HapticEffect } from '@/core/utils/HapticEffect'
import { debounce } from '@/core/utils/timing'
import { expectChange } from './changes'

/** Taps that follow each other quickly are one step. The customer may open the cart before they have ended. */
export function createBurst() {
  let end: (() => void) | undefined
  const run = debounce(([step]: [() => void]) => {
    HapticEffect.trigger('impactMedium')
    step()
    end?.()
    end = undefined
  })
  return (step: () => void) => {
    if (!end) expectChange(new Promise<void>((resolve) => (end = resolve)))
    run(step)
  }
}
