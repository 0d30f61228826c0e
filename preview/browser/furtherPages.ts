import type { ScreenName } from '@/core/navigation/ScreenNames'
import { routes } from '@/app/routes'
import { TrackingPage } from '../tracking/TrackingPage'

// Pages that only the preview has stand in the same stack as those of the shop.
routes.push({ name: 'Tracking' as ScreenName, component: TrackingPage })
