import { AvailabilityModule } from '../../availability/AvailabilityModule'
import type { Delivery } from '../../data/records'

/** When a product offered beside another can come. */
export const RailAvailability = ({ product }: { product: Delivery }) => (
  <AvailabilityModule
    deliveryType={product.deliveryType}
    title={product.nextAvailableBy}
    expressType={product.expressType}
    iconUrl={product.icon}
  />
)
