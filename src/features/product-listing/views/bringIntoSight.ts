import type { ProductListRef } from './ProductList'

/** What the cart bar covers of the list's foot. */
const CART_BAR_HEIGHT = 100

/** Scrolls a row to the top of the list unless the customer sees all of it. */
export function bringIntoSight(list: ProductListRef | null, index: number) {
  const row = list?.getLayout(index)
  if (!list || !row) return
  const top = row.y + list.getFirstItemOffset() - list.getAbsoluteLastScrollOffset()
  const isSeen = top >= 0 && top + row.height <= list.getWindowSize().height - CART_BAR_HEIGHT
  if (!isSeen) void list.scrollToIndex({ index, animated: true })
}
