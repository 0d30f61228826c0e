import { host } from '@/core/host/host'
import { LifecycleState } from '@/core/host/types'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { useHostScreen, useScreenLifecycle } from '@/core/screens/HostScreen'
import { NavigationMemory } from './NavigationModule'

/** The iOS host keeps a cart of its own, which must load again when the customer leaves our pages for it. */
export function useNativeCartReload() {
  const screen = useHostScreen()
  useScreenLifecycle((state, detail) => {
    if (host.platform !== 'ios' || state !== LifecycleState.willDisappear) return
    const { stack } = screen
    if (!stack.isReady()) return
    if (stack.getCurrentRoute()?.name === ScreenNames.cartPage) {
      if (detail?.isMovingOut) host.reloadNativeCart()
    } else if (NavigationMemory.isMovingOutToCart) {
      NavigationMemory.isMovingOutToCart = false
    } else {
      host.reloadNativeCart()
    }
  })
}
