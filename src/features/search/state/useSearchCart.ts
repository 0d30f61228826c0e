import { useQueryClient } from '@tanstack/react-query'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { noAnswer } from '@/core/requests/requestResult'
import { cartEntry, keepUnderway, refreshCart, setQuantity, tellRefusal } from '@/shop/cart/cart'
import { refreshCoupons } from '@/shop/cart/couponNudges'
import { quantityIn } from '@/shop/cart/records'

/**
 * Puts one more of a product into the cart, or takes one out. Search shows no count that the cart hasn't confirmed,
 * so this is done once the cart was read again. True when the cart took the change, else the customer was told.
 */
export function useSearchCart() {
  const queryClient = useQueryClient()

  return async (productId: string, step: 1 | -1) => {
    const customerKey = getPlatformValues().getCutomerKey()
    const readAgain = () => refreshCart(queryClient, customerKey)
    const cart = queryClient.getQueryData(cartEntry(customerKey).queryKey) ?? (await readAgain())
    if (!cart) return refuse()

    const held = quantityIn(cart, productId)
    const wanted = held + step
    if (wanted < 0) return false
    const change = setQuantity(queryClient, customerKey, productId, wanted)
    void keepUnderway(change)
    const result = await change
    // Where no answer came, the cart may hold the change all the same.
    refreshCoupons(queryClient)
    const cartAfter = await readAgain()
    if (result.status === 'error') return false
    // Only an empty answer is judged by the count, which stays the same for a product that is in a combo too.
    const isEmpty = Object.keys(result.data).length === 0
    const isUnchanged = cartAfter && quantityIn(cartAfter, productId) === held
    return !(isEmpty && isUnchanged) || refuse()
  }
}

const refuse = () => tellRefusal(noAnswer).status === 'success'
