import { LifecycleState, useHostLifecycle } from '@/core/host/events'
import { host } from '@/core/host/host'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { readyStack } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { NavigationMemory } from './NavigationModule'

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
