import type { ShipmentDetail } from './records'

/** The promises that can be counted down to, as both the services and the remote configuration call them. */
const promises = ['30minsSLA', '45minsSLA', '60minsSLA', '90minsSLA']

type Switches = Record<string, unknown> | undefined

export const orderIs = ({ orderStatusDetails }: ShipmentDetail, ...statuses: string[]) =>
  statuses.includes(orderStatusDetails?.orderStatus ?? '')

export const statusOf = ({ shipmentStatus = '' }: ShipmentDetail) => String(shipmentStatus).toLowerCase()

const isTimed = (shipment: ShipmentDetail, switches: Switches) =>
  promises.some((promise) => switches?.[promise] && shipment.featureFlagCountdownTimer?.[promise]) &&
  !orderIs(shipment, 'Order was cancelled', 'Reached your locality') &&
  statusOf(shipment) !== 'delivered'

export type DeliveryTimer = 'off' | 'countdown' | 'delayed' | 'over'

/**
 * What the delivery timer shows: `off` leaves the arrival to the shipment's own words, and so does `over`, when
 * there is nothing left to count.
 */
export function deliveryTimer(shipment: ShipmentDetail, switches: Switches, timeLeft: number): DeliveryTimer {
  if (!isTimed(shipment, switches)) return 'off'
  const { orderCreatedAt, orderDeliveryAt } = shipment.orderStatusDetails ?? {}
  if (!Date.parse(orderDeliveryAt ?? '')) return 'over'
  if (timeLeft > 0) return orderCreatedAt ? 'countdown' : 'over'
  return orderIs(shipment, 'Order is being packed') ? 'delayed' : 'over'
}
