import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { PdpActions } from '@/shop/product/PdpActions'
import { NavigationModule } from './NavigationModule'

type Options = {
  /** Whether the card's experiment has the product page of these pages. */
  isRNPDPEnabled?: boolean
  /** The page that the customer comes from, and which of its kind. */
  previousPageSource?: string
  previousPageSourceInfo?: number | string
}

/** Opens a product's page: in these pages where it may, else in the host's. */
export function openProduct(
  productId: string,
  { isRNPDPEnabled, previousPageSource = 'listingpage', previousPageSourceInfo = -1 }: Options,
) {
  if (isRNPDPEnabled && PdpActions.shouldShowRNPdp()) {
    NavigationService.navigate({ name: ScreenNames.pdpPage, params: { productId } })
    return
  }
  NavigationModule.navigateToPDP({ productId, previousPageSource, previousPageSourceInfo })
}
