import { LifecycleState, useHostLifecycle } from '../host/events'
import { host } from '../host/host'
import type { LaunchProperties } from '../launch/LaunchProperties'
import { NavigationMemory } from './NavigationModule'
import { readyStack } from './NavigationService'
import { ScreenNames } from './ScreenNames'

/** The iOS host keeps a cart of its own, which must load again when the customer leaves our pages for it. */
export function useNativeCartReload({ hashCode }: Pick<LaunchProperties, 'hashCode'>) {
  useHostLifecycle(hashCode, (state, detail) => {
    if (host.platform !== 'ios' || state !== LifecycleState.willDisappear) return
    const stack = readyStack()
    if (!stack) return
    if (stack.getCurrentRoute()?.name === ScreenNames.cartPage) {
      if (detail?.isMovingOut) host.reloadNativeCart()
    } else if (NavigationMemory.isMovingOutToCart) {
      NavigationMemory.isMovingOutToCart = false
    } else {
      host.reloadNativeCart()
    }
  })
}
