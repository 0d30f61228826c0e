import { settings } from '@/core/settings'
import { NavigationModule } from '@/shop/navigation/NavigationModule'

export const openRating = (shipmentId = '') =>
  NavigationModule.navigateTo({
    pageName: 'RATE_ORDER',
    context: { shipmentId },
    iosParams: `type=order_rating&shipment_id=${shipmentId}&coming_from=${settings.host.ratingOrigin}`,
  })
