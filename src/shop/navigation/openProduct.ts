import { ABManager } from '@/core/config/experiments'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { getActiveExperiment } from '@/shop/journeys/journeyExperiments'
import { feJourneyToDeeplinkJourney, Journey } from '@/shop/journeys/journeys'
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

function isOwnPageOn(journey: Journey) {
  const experiment = journey === Journey.NULL ? undefined : getActiveExperiment(journey)
  return Boolean(
    experiment && ABManager.getABConfig(experiment)?.config?.isRNPDPEnabled && PdpActions.shouldShowRNPdp(),
  )
}

type Result = { productId: string; journey: Journey }

/** Opens a found product, always in a host screen of its own. */
export function openResult({ productId, journey }: Result, previousPageSource: string) {
  const product = { productId, previousPageSource, previousPageSourceInfo: -1 }
  if (isOwnPageOn(journey)) {
    NavigationModule.navigateToRNPDP({ ...product, deeplinkJourney: feJourneyToDeeplinkJourney(journey) })
  } else {
    NavigationModule.navigateToPDP(product)
  }
}
