import { type QueryClient, useQuery, useQueryClient } from '@tanstack/react-query'
import { useCustomerKey } from '@/core/launch/customer'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { cartEntry, keepUnderway, stepsOn } from './cart'
import { clearProductsFromCart, type CustomerKey } from './cartService'
import { type ProductId, quantitiesIn, quantityIn } from './records'

const cartActions = (queryClient: QueryClient, customerKey: CustomerKey) => {
  /**
   * Takes the quantity after the step. False when the cart refused it, nothing when it never answered; the customer
   * has been told of both. Gives the quantity where the cart held more than the customer could see.
   */
  const change =
    (step: 1 | -1) =>
    async (productId: ProductId, quantity: number): Promise<boolean | number | undefined> => {
      const outcome = await stepsOn(queryClient, customerKey, productId).take(step, quantity)
      if (outcome.status === 'success') return outcome.quantity ?? true
      return outcome.body === undefined ? undefined : false
    }

  return {
    addToCart: change(1),
    removeFromCart: change(-1),
    clearCart() {
      const answer = clearProductsFromCart(getPlatformValues().getCutomerKey())
      void keepUnderway(answer)
      return answer
    },
  }
}

/** The changes alone, for views that need not follow the cart. They change the cart of the customer who sees them. */
export const useCartActions = () => cartActions(useQueryClient(), useCustomerKey())

const READ_AGAIN = 10_000

/** The cart as the grocer has it. What a bad network kept from it is read before long. */
export const useCartQuery = () =>
  useQuery({
    ...cartEntry(useCustomerKey()),
    refetchInterval: ({ state }) => state.status === 'error' && READ_AGAIN,
  })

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
