import { productById } from './catalogue/products'
import { plans } from './membership'
import { firstChoices } from './services/checkout/customer'
import type { Order } from './services/orders/order'
import { sampleOrders } from './services/orders/samples'
import { startingCarts } from './startingCarts'

/** Something that is remembered of each customer from when it is first asked for. */
function remembered<Value>(first: (customer: string) => Value) {
  const values = new Map<string, Value>()
  return {
    all: () => [...values.values()],
    of(customer: string) {
      const value = values.get(customer) ?? first(customer)
      values.set(customer, value)
      return value
    },
  }
}

/** What the grocer remembers of its customers from one request to the next. */
export function createShop() {
  const carts = remembered((customer) => new Map(startingCarts[customer]))
  const orders = remembered((customer): Order[] => (customer === 'customer-1' ? sampleOrders() : []))
  // A shipment can be tracked before its customer has asked for anything.
  orders.of('customer-1')

  return {
    cartOf: carts.of,
    checkoutOf: remembered(firstChoices).of,
    ordersOf: orders.of,
    allOrders: () => orders.all().flat(),
    answeredSurveys: new Set<string>(),
    /** Codes sent to a phone number, and wrong ones entered for it. */
    signIns: new Map<string, { sent: number; wrong: number }>(),
    subtotalOf: (customer: string) =>
      [...carts.of(customer)].reduce((sum, [id, quantity]) => sum + priceOf(id) * quantity, 0),
  }
}

export type Shop = ReturnType<typeof createShop>

const priceOf = (id: string) => (plans.find((plan) => plan.id === id) ?? productById.get(id))?.price ?? 0
