import type { ScreenName } from '@/core/navigation/ScreenNames'
import { routes } from '@/app/routes'
import { CartControlsPage } from '../cart/CartControlsPage'
import { ProductCardsPage } from '../cards/ProductCardsPage'
import { ToastsPage } from '../toasts/ToastsPage'
import { TrackingPage } from '../tracking/TrackingPage'

// Pages that only the preview has stand in the same stack as those of the shop.
routes.push(
  { name: 'Tracking' as ScreenName, getComponent: () => TrackingPage },
  { name: 'ProductCards' as ScreenName, getComponent: () => ProductCardsPage },
  { name: 'CartControls' as ScreenName, getComponent: () => CartControlsPage },
  { name: 'Toasts' as ScreenName, getComponent: () => ToastsPage },
)
