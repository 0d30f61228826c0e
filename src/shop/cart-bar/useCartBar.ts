import { useEffect, useEffectEvent } from 'react'
import { useAfterMotion } from '@/components/stepper/watchedMotion'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { useOnAppear } from '@/core/screens/HostScreen'
import { useOnFocus } from '@/core/screens/useOnFront'
import { type PageName, useCouponsQuery } from '@/shop/cart/couponNudges'
import { type CartLine, cartSummary } from '@/shop/cart/records'
import { useCartQuery } from '@/shop/cart/useCart'

/** What a page's cart bar shows, read again whenever the customer comes back to the page. */
export function useCartBar(page: PageName, onCartValueChange?: (products: CartLine[] | undefined) => void) {
  const cart = useCartQuery()
  const { products, count, subtotal } = cartSummary(useAfterMotion(cart.data))
  // Read below, once there is a cart to show a nudge with.
  const coupons = useCouponsQuery({ enabled: false })

  const followProducts = useEffectEvent(() => {
    onCartValueChange?.(products)
    if (count > 0) void coupons.refetch()
  })
  useEffect(() => followProducts(), [products])

  const readAgain = () => {
    if (!getPlatformValues().getValue('customerKey')) getPlatformValues().setCutomerKey()
    void cart.refetch({ cancelRefetch: false })
    if (count > 0) void coupons.refetch({ cancelRefetch: false })
  }
  useOnAppear(readAgain)
  useOnFocus(readAgain)

  return { count, subtotal, nudge: coupons.data?.data?.[page] }
}
