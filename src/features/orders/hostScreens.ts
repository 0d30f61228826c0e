import { settings } from '@/core/settings'
import { NavigationModule } from '@/shop/navigation/NavigationModule'

/** Opens the host's page on which the customer rates a shipment. */
export const openRating = (shipmentId = '') =>
  NavigationModule.navigateTo({
    pageName: 'RATE_ORDER',
    context: { shipmentId },
    iosParams: `type=order_rating&shipment_id=${shipmentId}&coming_from=${settings.host.ratingOrigin}`,
  })
