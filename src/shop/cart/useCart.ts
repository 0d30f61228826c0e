import { type QueryClient, useQueryClient } from '@tanstack/react-query'
import { ToastService } from '@/components/toast/ToastService'
import type { Result } from '@/core/requests/requestResult'
import { useCartQuery } from './cartQueries'
import { type ProductId, clearProductsFromCart, removeProductFromCart, updateCart } from './cartService'
import { changeCart } from './changeCart'
import { inTurn } from './changesUnderway'
import { quantitiesIn } from './quantities'

export { useCartQuantity } from './cartQueries'

const isTaken = ({ status }: Result) => status === 'success'

const setQuantity = (productId: ProductId, quantity: number) =>
  inTurn(productId, () =>
    quantity === 0
      ? removeProductFromCart(productId)
      : updateCart({ product_id: String(productId), quantity }),
  )

function tellRefusal(result: Result) {
  if (result.status === 'error') ToastService.showToast(result.message)
}

const cartActions = (queryClient: QueryClient) => ({
  /** Takes the quantity after the increase. True when the cart took it; a refusal is shown to the customer. */
  async addToCart(productId: ProductId, quantity: number) {
    const result = await changeCart(queryClient, () => setQuantity(productId, quantity), isTaken)
    tellRefusal(result)
    return isTaken(result)
  },

  /** Takes the quantity after the decrease. True once answered: what the cart then holds is read again. */
  async removeFromCart(productId: ProductId, quantity: number) {
    const result = await changeCart(queryClient, () => setQuantity(productId, quantity))
    tellRefusal(result)
    return true
  },

  clearCart: clearProductsFromCart,
})

/** The changes alone, for views that need not follow the cart. */
export const useCartActions = () => cartActions(useQueryClient())

/** The whole cart. A view that shows one product follows `useCartQuantity` instead. */
export function useCart() {
  const { data, refetch } = useCartQuery()
  return {
    products: data?.data?.products,
    productQuantityMap: quantitiesIn(data),
    cartFetchStatus: data?.statusMessage,
    fetchCart: () => refetch(),
    ...useCartActions(),
  }
}
