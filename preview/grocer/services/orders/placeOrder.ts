/*
 * Makes one order record for each shipment of the packed basket, all under one order id, and then
 * empties the cart and the chosen slots.
 */
import type { Shop } from '../../shop'
import { packBasket } from '../checkout/basket'
import { slotText } from '../checkout/slots'
import { home, type Order } from './order'

type Details = Partial<Pick<Order, 'address' | 'payment'>>

/** Turns what can come of the customer's cart into an order, in the shipments that the checkout showed. */
export function placeOrder(shop: Shop, customer: string, details: Details = {}) {
  const { address = home, payment = 'paid' } = details
  // Counts shipments, so an order in two parts moves the next number on by two.
  const orderId = String(7401 + shop.allOrders().length)
  const shipments = packBasket(shop, customer).shipments.map(({ lines, slot }, index): Order => {
    const when = slot ? { minutes: 180, slot: slotText(slot) } : { minutes: 30 }
    return {
      orderId,
      shipmentId: `${orderId}-${index + 1}`,
      lines: lines.map(({ product, quantity }) => ({ productId: product.id, quantity })),
      ...when,
      placedAt: Date.now(),
      address,
      payment,
    }
  })

  // Goes in front as one block, which keeps the shipments in sequence. Clearing comes last because
  // packing reads the cart.
  shop.ordersOf(customer).unshift(...shipments)
  shop.cartOf(customer).clear()
  shop.checkoutOf(customer).slots.clear()
  return { orderId, shipmentIds: shipments.map(({ shipmentId }) => shipmentId) }
}
