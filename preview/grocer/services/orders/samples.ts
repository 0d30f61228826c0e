import { products } from '../../catalogue/products'
import { pick, randomFrom, times } from '../../pictures/brush'
import { home, MINUTE, type Order } from './order'

const DAY = 24 * 60 * MINUTE

/** What was bought follows from the order's number, so that it is the same on every run. */
function linesOf(orderId: number, count: number) {
  const random = randomFrom(`order ${orderId}`)
  const shelf = products.filter(({ availability }) => availability === 'express')
  const bought = new Map(times(count, () => [pick(random, shelf).id, 1 + Math.floor(random() * 2)]))
  return [...bought].map(([productId, quantity]) => ({ productId, quantity }))
}

type Sample = Partial<Order> & { minutesAgo: number; items?: number }

const sample = (id: number, { minutesAgo, items = 2, ...fields }: Sample): Order => ({
  orderId: String(id),
  shipmentId: `${id}-1`,
  lines: linesOf(id, items),
  minutes: 30,
  address: home,
  payment: 'paid',
  ...fields,
  /** It stands still, so it is always that old. */
  get placedAt() {
    return Date.now() - minutesAgo * MINUTE
  },
})

/** The orders of the usual customer: one in each state that an order can be in, and a long past. */
export const sampleOrders = (): Order[] => [
  sample(7307, { stage: 'placed', minutesAgo: 4, minutes: 180, slot: 'Today, 6 PM - 8 PM', payment: 'open' }),
  sample(7306, { stage: 'onTheWay', minutesAgo: 12, items: 3 }),
  sample(7305, { stage: 'onTheWay', minutesAgo: 34, minutes: 45, special: 'late' }),
  sample(7304, { stage: 'packing', minutesAgo: 33, special: 'overdue' }),
  sample(7303, { stage: 'placed', minutesAgo: 2, payment: 'pending', items: 1 }),
  sample(7302, {
    stage: 'onTheWay',
    minutesAgo: 90,
    minutes: 240,
    slot: 'Tomorrow, 6 AM - 8 AM',
    special: 'rescheduled',
  }),
  sample(7301, { stage: 'packing', minutesAgo: 8, special: 'credit' }),
  sample(7300, { stage: 'delivered', minutesAgo: 180 }),
  sample(7299, { stage: 'delivered', minutesAgo: 1500, special: 'refunded', removed: linesOf(1, 2) }),
  sample(7298, { stage: 'cancelled', minutesAgo: 2900, items: 1 }),
  ...times(197, (index) =>
    sample(7297 - index, {
      stage: index % 9 === 4 ? 'cancelled' : 'delivered',
      minutesAgo: ((index + 3) * 2.3 * DAY) / MINUTE,
      items: 1 + (index % 3),
      address:
        index % 4 ? home : { label: 'Work', text: 'Fourth floor, 21 Residency Road, Bengaluru 560025' },
    }),
  ),
]
