import { productById } from '../../catalogue/products'
import type { Shop } from '../../shop'

export type Line = { productId: string; quantity: number }

/** What can be true of an order at one time, in the order in which it happens. */
export type Stage = 'placed' | 'packing' | 'onTheWay' | 'nearby' | 'delivered' | 'cancelled'

type Payment = 'paid' | 'onDelivery' | 'open' | 'pending'

export type Order = {
  orderId: string
  shipmentId: string
  lines: Line[]
  removed?: Line[]
  placedAt: number
  /** How many minutes after that it is to arrive. */
  minutes: number
  /** When a scheduled order comes. Without it the order is an express one. */
  slot?: string
  address: { label: string; text: string }
  payment: Payment
  /** An order that stands still, however much time goes by. */
  stage?: Stage
  special?: 'late' | 'overdue' | 'rescheduled' | 'credit' | 'refunded'
}

export const MINUTE = 60_000

export const home = { label: 'Home', text: '14, 3rd Cross, Indiranagar, Bengaluru 560038' }

export const dueAt = ({ placedAt, minutes }: Order) => placedAt + minutes * MINUTE

/** The share of the promised time at which each stage begins. */
const beginnings: [Stage, number][] = [
  ['delivered', 1],
  ['nearby', 0.85],
  ['onTheWay', 0.5],
  ['packing', 0.1],
]

export function stageOf(order: Order): Stage {
  if (order.stage) return order.stage
  const share = (Date.now() - order.placedAt) / (order.minutes * MINUTE)
  return beginnings.find(([, beginning]) => share >= beginning)?.[0] ?? 'placed'
}

export const isPast = (order: Order) => ['delivered', 'cancelled'].includes(stageOf(order))

export const totalOf = ({ lines }: Pick<Order, 'lines'>) =>
  lines.reduce((sum, { productId, quantity }) => sum + productById.get(productId)!.price * quantity, 0)

/** Makes the orders that move on older by that much. */
export function letPass(shop: Shop, minutes: number) {
  for (const order of shop.allOrders()) if (!order.stage) order.placedAt -= minutes * MINUTE
}
