import { ABManager, getActiveExperiment } from '@/core/config/experiments'
import { feJourneyToDeeplinkJourney, Journey } from '@/core/config/journeys'
import { PdpActions } from '@/core/config/PdpActions'
import { NavigationModule } from '@/core/navigation/NavigationModule'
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
