import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import type { Delivery } from '@/shop/product/records'

/** When a product offered beside another can come. */
export const RailAvailability = ({ product }: { product: Delivery }) => (
  <AvailabilityModule
    deliveryType={product.deliveryType}
    title={product.nextAvailableBy}
    expressType={product.expressType}
    iconUrl={product.icon}
  />
)
