import { productById } from '../../catalogue/products'
import type { Shop } from '../../shop'
import { home, type Line, type Order } from './order'

type Details = Partial<Pick<Order, 'address' | 'payment'>> & {
  /** When the products come that are no express ones. */
  slot?: string
}

const isExpress = ({ productId }: Line) => productById.get(productId)?.availability === 'express'

/** Turns the customer's whole cart into an order: a shipment of express products and one of the others. */
export function placeOrder(shop: Shop, customer: string, details: Details = {}) {
  const { slot = 'Today, 6 PM - 8 PM', address = home, payment = 'paid' } = details
  const cart = shop.cartOf(customer)
  const lines = [...cart].map(([productId, quantity]) => ({ productId, quantity }))
  const products = lines.filter(({ productId }) => productById.has(productId))

  const orderId = String(7401 + shop.allOrders().length)
  const parts = [
    { minutes: 30, lines: products.filter(isExpress) },
    { minutes: 180, slot, lines: products.filter((line) => !isExpress(line)) },
  ].filter((part) => part.lines.length > 0)
  const shipments = parts.map((part, index): Order => {
    const shipmentId = `${orderId}-${index + 1}`
    return { ...part, orderId, shipmentId, placedAt: Date.now(), address, payment }
  })

  shop.ordersOf(customer).unshift(...shipments)
  cart.clear()
  return { orderId, shipmentIds: shipments.map(({ shipmentId }) => shipmentId) }
}
