import { productById } from './catalogue/products'
import { membership } from './membership'

type Lines = Map<string, number>

/** What the grocer remembers of its customers from one request to the next. */
export function createShop() {
  const carts = new Map<string, Lines>()

  const cartOf = (customer: string): Lines => {
    const known = carts.get(customer) ?? new Map()
    carts.set(customer, known)
    return known
  }

  return {
    cartOf,
    subtotalOf: (customer: string) =>
      [...cartOf(customer)].reduce((sum, [id, quantity]) => sum + priceOf(id) * quantity, 0),
  }
}

export type Shop = ReturnType<typeof createShop>

const priceOf = (id: string) => (id === membership.id ? membership.price : (productById.get(id)?.price ?? 0))
