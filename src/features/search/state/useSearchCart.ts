import { useQueryClient } from '@tanstack/react-query'
import { ToastService } from '@/components/toast/ToastService'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { noAnswer } from '@/core/requests/requestResult'
import { LOAD_PATIENCE, within } from '@/core/utils/timing'
import { keepUnderway, refreshCart } from '@/shop/cart/cart'
import { removeProductFromCart, updateCart } from '@/shop/cart/cartService'
import { refreshCoupons } from '@/shop/cart/couponNudges'

/**
 * Sets how many of a product the cart holds. Search shows no count that the cart hasn't confirmed, so this is done
 * once the cart was read again. True when the cart took the change.
 */
export function useSearchCart() {
  const queryClient = useQueryClient()

  return async (productId: string, quantity: number) => {
    if (quantity < 0) return false
    const customerKey = getPlatformValues().getCutomerKey()
    const change =
      quantity > 0
        ? updateCart(customerKey, { product_id: productId, quantity })
        : removeProductFromCart(customerKey, productId)
    void keepUnderway(change)

    const result = (await within(LOAD_PATIENCE, change)) ?? noAnswer
    if (result.status === 'error' && result.body) {
      ToastService.showToast(result.message)
      return false
    }
    // Where no answer came, the cart may hold the change all the same.
    refreshCoupons(queryClient)
    await refreshCart(queryClient, customerKey)
    return result.status === 'success'
  }
}
