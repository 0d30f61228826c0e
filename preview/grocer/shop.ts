import { productById } from './catalogue/products'
import { membership } from './membership'
import type { Order } from './services/orders/order'
import { sampleOrders } from './services/orders/samples'

type Lines = Map<string, number>

/** What the grocer remembers of its customers from one request to the next. */
export function createShop() {
  const carts = new Map<string, Lines>()
  const orders = new Map<string, Order[]>([['customer-1', sampleOrders()]])

  const cartOf = (customer: string): Lines => {
    const known = carts.get(customer) ?? new Map()
    carts.set(customer, known)
    return known
  }

  const ordersOf = (customer: string): Order[] => {
    const known = orders.get(customer) ?? []
    orders.set(customer, known)
    return known
  }

  return {
    cartOf,
    ordersOf,
    allOrders: () => [...orders.values()].flat(),
    answeredSurveys: new Set<string>(),
    subtotalOf: (customer: string) =>
      [...cartOf(customer)].reduce((sum, [id, quantity]) => sum + priceOf(id) * quantity, 0),
  }
}

export type Shop = ReturnType<typeof createShop>

const priceOf = (id: string) => (id === membership.id ? membership.price : (productById.get(id)?.price ?? 0))
