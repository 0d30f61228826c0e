import { queryOptions, useQuery } from '@tanstack/react-query'
import { GET_CART_DATA_QUERY } from '@/core/requests/queryKeys'
import { type ProductId, readCart } from './cartService'
import { changesEnded, isChangeUnderway } from './changesUnderway'
import { quantityIn } from './quantities'
import { watchedMotionEnded } from '@/components/stepper/watchedMotion'

export const cartEntry = queryOptions({
  queryKey: [GET_CART_DATA_QUERY],
  async queryFn() {
    if (isChangeUnderway()) await changesEnded()
    const cart = await readCart()
    await watchedMotionEnded()
    return cart
  },
})

/** The cart as the grocer has it. A lazy reader only looks on. */
export const useCartQuery = ({ lazy = false } = {}) => useQuery({ ...cartEntry, enabled: !lazy })

/**
 * How many of one product the cart holds. Draws again when that number changes, not with every change of the
 * cart, and leaves it to others to read the cart again: a list mounts many of these while it scrolls.
 */
export function useCartQuantity(productId: ProductId) {
  const { data = 0 } = useQuery({
    ...cartEntry,
    // No value rather than 0, so that the first read draws only the cards of what the cart holds.
    select: (cart) => quantityIn(cart, productId) || undefined,
    refetchOnMount: false,
    retryOnMount: false,
  })
  return data
}

/** When the cart was last read, which also tells of a read that changed nothing. */
export const useCartReadTime = () => useQuery({ ...cartEntry, enabled: false }).dataUpdatedAt
