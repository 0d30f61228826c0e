/*
 * Turns a cart of ids and quantities into what will be delivered: priced lines, split into an
 * express shipment and a later one, with the rest set aside by reason. packBasket reads the shop's
 * present cart and choices and stores nothing, so it has to be called again after a change. The
 * bill, the order and the cart records build on its totals and shipments.
 */
import { productById } from '../../catalogue/products'
import type { Product } from '../../catalogue/types'
import { planIn } from '../../membership'
import type { Shop } from '../../shop'
import type { ChosenSlot } from './customer'
import { slotDays } from './slots'

export const dealsFrom = 499
export const giftFrom = 299
/** So many of one product can leave within the half hour. */
const expressStock = 6

/** Bought together, the second one costs less. */
const combo = { first: '101130', second: '602220', saving: 30 }

export type Line = {
  product: Product
  quantity: number
  /**
   * For the whole quantity, less any combo saving; priceBefore uses basePrice and ignores the
   * saving.
   */
  price: number
  priceBefore: number
  comboSaving?: number
}

export type Shipment = { id: number; lines: Line[]; slot?: ChosenSlot }

export type Basket = {
  shipments: Shipment[]
  soldOut: Line[]
  withoutSlot: Line[]
  /** Deals that the cart has to earn again. */
  locked: Line[]
  gift?: Product
  plan?: ReturnType<typeof planIn>
  /** What the products cost that can come, and what they would have cost without any offer. */
  itemTotal: number
  itemTotalBefore: number
}

/**
 * A deal is known only by its id, which has seven characters.
 */
export const isDeal = ({ id }: Product) => id.length === 7

const priced = (product: Product, quantity: number, comboSaving = 0): Line => ({
  product,
  quantity,
  price: product.price * quantity - comboSaving,
  priceBefore: product.basePrice * quantity,
  comboSaving,
})

export const sumOf = (lines: Line[], field: 'price' | 'priceBefore' = 'price') =>
  lines.reduce((sum, line) => sum + line[field], 0)

/** What is cut tomorrow can't come today. */
export const canComeToday = (lines: Line[]) =>
  lines.every(({ product }) => product.availability !== 'tomorrow')

/** Looks at a cart the way it will be delivered. */
export function packBasket(shop: Shop, customer: string): Basket {
  const cart = shop.cartOf(customer)
  const { slots, gift } = shop.checkoutOf(customer)
  const isCombo = cart.has(combo.first) && cart.has(combo.second)
  const lines = [...cart].flatMap(([id, quantity]) => {
    const product = productById.get(id)
    const saving = isCombo && id === combo.second ? combo.saving : 0
    return product ? [priced(product, quantity, saving)] : []
  })
  const of = (...kinds: Product['availability'][]) =>
    lines.filter(({ product }) => kinds.includes(product.availability))

  const orderable = of('express', 'today', 'tomorrow')
  const deals = orderable.filter(({ product }) => isDeal(product))
  // Deals don't count towards their own threshold: ₹510 of other products opens them, ₹340 does
  // not, whatever the deals cost.
  const areDealsOpen = sumOf(orderable) - sumOf(deals) >= dealsFrom
  const coming = orderable.filter((line) => areDealsOpen || !deals.includes(line))

  const now = coming.flatMap((line) => {
    const { product, quantity, comboSaving } = line
    if (product.availability !== 'express') return []
    // Eight of an express product become six now and two later. The combo saving stays with the
    // first part, so it is taken off once.
    return quantity > expressStock ? [priced(product, expressStock, comboSaving)] : [line]
  })
  const later = coming.flatMap((line) => {
    const { product, quantity } = line
    if (product.availability !== 'express') return [line]
    return quantity > expressStock ? [priced(product, quantity - expressStock)] : []
  })
  // Without a choice the second shipment gets the first time of the first day, while the first
  // shipment has no slot, which the records show as express.
  const [{ date, slots: times }] = slotDays({ canComeToday: canComeToday(later) })
  const shipments: Shipment[] = [
    { id: 1, lines: now, slot: slots.get('1') },
    { id: 2, lines: later, slot: slots.get('2') ?? { date, time: times[0]! } },
  ]
  // Empty shipments are dropped but the ids stay, so a cart without express products has only
  // shipment 2.
  return {
    shipments: shipments.filter((shipment) => shipment.lines.length > 0),
    soldOut: of('soldOut'),
    withoutSlot: of('slotsFull'),
    locked: areDealsOpen ? [] : deals,
    gift: gift ? productById.get(gift) : undefined,
    plan: planIn(cart),
    itemTotal: sumOf([...now, ...later]),
    itemTotalBefore: sumOf([...now, ...later], 'priceBefore'),
  }
}

/**
 * Marks both products of the combo, though only the second one's line carries the saving.
 */
export const isInCombo = (basket: Basket, { product }: Line) =>
  [combo.first, combo.second].includes(product.id) &&
  basket.shipments.some(({ lines }) => lines.some(({ comboSaving }) => comboSaving))

export const comboSaving = combo.saving
