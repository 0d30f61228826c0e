import { ABManager } from '@/core/config/experiments'
import { getActiveExperiment } from '@/shop/journeys/journeyExperiments'
import { feJourneyToDeeplinkJourney, Journey } from '@/shop/journeys/journeys'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import { PdpActions } from '@/shop/product/PdpActions'
import type { SearchProduct } from './searchResults'

/** Whether the product's journey has the product page of these pages. */
function isOwnPageOn(journey: Journey) {
  const experiment = journey === Journey.NULL ? undefined : getActiveExperiment(journey)
  return Boolean(
    experiment && ABManager.getABConfig(experiment)?.config?.isRNPDPEnabled && PdpActions.shouldShowRNPdp(),
  )
}

export function openResult({ productId, journey }: SearchProduct, previousPageSource: string) {
  const product = { productId, previousPageSource, previousPageSourceInfo: -1 }
  if (isOwnPageOn(journey)) {
    NavigationModule.navigateToRNPDP({ ...product, deeplinkJourney: feJourneyToDeeplinkJourney(journey) })
  } else {
    NavigationModule.navigateToPDP(product)
  }
}
