import { ABManager } from '@/core/config/experiments'
import { RemoteConfig } from '@/core/config/RemoteConfig'
import { ensureSignedIn } from '@/core/navigation/ensureSignedIn'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { NavigationModule } from './NavigationModule'

type Origin = {
  previousPageSource: string
  previousPageSourceInfo?: number | string
  isRNCartNavigationSupported?: boolean
}

/** Whether the cart is our own page, not the host app's. */
export const isInAppCartEnabled = () =>
  ABManager.isCartPageEnabled() && RemoteConfig.isOn(RemoteConfig.keys.rnCartEnabled)

/** Opens the cart: our own page where it is switched on, otherwise the host app's. */
export async function onCartToastPress({ isRNCartNavigationSupported, ...origin }: Origin) {
  if (!isRNCartNavigationSupported || !isInAppCartEnabled()) {
    NavigationModule.goToCheckout(origin)
    return
  }
  if (await ensureSignedIn()) NavigationService.navigate({ name: ScreenNames.cartPage })
}
