import type { ScreenName } from '@/core/navigation/ScreenNames'
import { routes } from '@/app/routes'
import { ProductCardsPage } from './pages/cards/ProductCardsPage'
import { CartControlsPage } from './pages/CartControlsPage'
import { ToastsPage } from './pages/ToastsPage'
import { TrackingPage } from './pages/tracking/TrackingPage'

// Pages that only the preview has stand in the same stack as those of the shop.
routes.push(
  { name: 'Tracking' as ScreenName, getComponent: () => TrackingPage },
  { name: 'ProductCards' as ScreenName, getComponent: () => ProductCardsPage },
  { name: 'CartControls' as ScreenName, getComponent: () => CartControlsPage },
  { name: 'Toasts' as ScreenName, getComponent: () => ToastsPage },
)
