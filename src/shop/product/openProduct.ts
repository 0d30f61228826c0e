import { PdpActions } from '@/core/config/PdpActions'
import { NavigationModule } from '@/core/navigation/NavigationModule'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'

type Options = {
  selectedCategoryId?: number
  /** Whether the card's experiment has the product page of these pages. */
  isRNPDPEnabled?: boolean
}

/** Opens a product that a listing shows: in these pages where they may, else in the host's. */
export function openProduct(productId: string, { selectedCategoryId = -1, isRNPDPEnabled }: Options) {
  if (isRNPDPEnabled && PdpActions.shouldShowRNPdp()) {
    NavigationService.navigate({ name: ScreenNames.pdpPage, params: { productId } })
    return
  }
  NavigationModule.navigateToPDP({
    productId,
    previousPageSource: 'listingpage',
    previousPageSourceInfo: selectedCategoryId,
  })
}
