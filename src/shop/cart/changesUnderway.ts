import type { ProductId } from './cartService'

/** Requests have no time-out of their own. One that never ends must not hold up the cart for good. */
const PATIENCE = 10_000

const underway = new Set<Promise<void>>()
const lastOfProduct = new Map<string, Promise<void>>()

const endOf = (change: Promise<unknown>) =>
  new Promise<void>((end) => {
    const timer = setTimeout(end, PATIENCE)
    const finish = () => {
      clearTimeout(timer)
      end()
    }
    change.then(finish, finish)
  })

export const isChangeUnderway = () => underway.size > 0

export function keepUnderway(change: Promise<unknown>) {
  const ended = endOf(change)
  underway.add(ended)
  void ended.then(() => underway.delete(ended))
}

export async function changesEnded() {
  while (isChangeUnderway()) await Promise.all(underway)
}

/** Changes say how many there shall be, so the last one for a product must also be the last to arrive. */
export function inTurn<Answer>(productId: ProductId, send: () => Promise<Answer>) {
  const id = String(productId)
  const change = lastOfProduct.get(id)?.then(send) ?? send()
  const ended = endOf(change)
  lastOfProduct.set(id, ended)
  void ended.then(() => {
    if (lastOfProduct.get(id) === ended) lastOfProduct.delete(id)
  })
  return change
}
