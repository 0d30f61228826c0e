import { type QueryClient, useQuery, useQueryClient } from '@tanstack/react-query'
import { getPlatformValues, useCustomerKey } from '@/core/launch/PlatformValues'
import type { Result } from '@/core/requests/requestResult'
import { cartEntry, keepUnderway, stepsOn } from './cart'
import { clearProductsFromCart } from './cartService'
import { type ProductId, quantitiesIn, quantityIn } from './records'

type StepAnswer = boolean | number | undefined

const isAnswered = (result: Result) => result.status === 'success' || result.body !== undefined

const cartActions = (queryClient: QueryClient) => ({
  /**
   * Takes the quantity after the increase. False when the cart refused it, nothing when it never answered; the customer
   * has been told of both. Gives the quantity where the cart held more than the customer could see.
   */
  async addToCart(productId: ProductId, quantity: number): Promise<StepAnswer> {
    const outcome = await stepsOn(queryClient, productId).take(1, quantity)
    if (!isAnswered(outcome)) return undefined
    return outcome.status === 'success' && (outcome.quantity ?? true)
  },

  /** Takes the quantity after the decrease. True once answered: what the cart then holds is read again. */
  async removeFromCart(productId: ProductId, quantity: number): Promise<StepAnswer> {
    const outcome = await stepsOn(queryClient, productId).take(-1, quantity)
    return isAnswered(outcome) || undefined
  },

  clearCart() {
    const answer = clearProductsFromCart(getPlatformValues().getCutomerKey())
    void keepUnderway(answer)
    return answer
  },
})

/** The changes alone, for views that need not follow the cart. */
export const useCartActions = () => cartActions(useQueryClient())

/** The cart as the grocer has it. A lazy reader only looks on. */
export const useCartQuery = ({ lazy = false } = {}) =>
  useQuery({ ...cartEntry(useCustomerKey()), enabled: !lazy })

/** The whole cart. A view that shows one product follows `useCartQuantity` instead. */
export function useCart() {
  const { data, refetch } = useCartQuery()
  return {
    products: data?.data?.products,
    productQuantityMap: quantitiesIn(data),
    /** "success" once the cart was read. */
    cartFetchStatus: data?.statusMessage,
    fetchCart: () => refetch(),
    ...useCartActions(),
  }
}

/**
 * How many of one product the cart holds. Draws again when that number changes, not with every change of the
 * cart, and leaves it to others to read the cart again: a list mounts many of these while it scrolls.
 */
export function useCartQuantity(productId: ProductId) {
  const { data = 0 } = useQuery({
    ...cartEntry(useCustomerKey()),
    // No value rather than 0, so that the first read draws only the cards of what the cart holds.
    select: (cart) => quantityIn(cart, productId) || undefined,
    refetchOnMount: false,
    retryOnMount: false,
  })
  return data
}

/** When the cart was last read, which also tells of a read that changed nothing. */
export const useCartReadTime = () =>
  useQuery({ ...cartEntry(useCustomerKey()), enabled: false }).dataUpdatedAt
