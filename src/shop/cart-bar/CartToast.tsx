import { NavigationRouteContext } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { use, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAfterMotion } from '@/components/stepper/watchedMotion'
import { host } from '@/core/host/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { useOnAppear } from '@/core/launch/useScreenLifecycle'
import { useOnFocus } from '@/core/navigation/useOnFocus'
import { type PageName, useCouponsQuery } from '@/shop/cart/couponNudges'
import { type CartLine, cartSummary } from '@/shop/cart/records'
import { useCartQuery } from '@/shop/cart/useCart'
import { CartBar } from './CartBar'
import { onCartToastPress } from './onCartToastPress'

const IOS_BOTTOM_WITHOUT_TAB_BAR = 68

type Props = {
  /** Whose coupon nudge to show. */
  page: PageName
  onCartValueChange?: (products: CartLine[] | undefined) => void
  /** Told right after a press has set off for the cart. */
  onClick?: () => void
  previousPageSourceInfo?: number | string
  isRNCartNavigationSupported?: boolean
}

/** Floats above the foot of a page while the cart holds something. */
export function CartToast({
  page,
  onCartValueChange,
  onClick,
  previousPageSourceInfo,
  isRNCartNavigationSupported = true,
}: Props) {
  const cart = useCartQuery()
  const { products, count, subtotal } = cartSummary(useAfterMotion(cart.data))
  // Read below, once there is a cart to show a nudge with.
  const coupons = useCouponsQuery({ enabled: false })
  const bottom = useBottom()

  const followProducts = useEffectEvent(() => {
    onCartValueChange?.(products)
    if (count > 0) void coupons.refetch()
  })
  useEffect(() => followProducts(), [products])

  useOnReturn(() => {
    if (!getPlatformValues().getValue('customerKey')) getPlatformValues().setCutomerKey()
    void cart.refetch({ cancelRefetch: false })
    if (count > 0) void coupons.refetch({ cancelRefetch: false })
  })

  if (count === 0) return null

  const openCart = () => {
    void onCartToastPress({
      previousPageSource: 'listingpage',
      previousPageSourceInfo,
      isRNCartNavigationSupported,
    })
    onClick?.()
  }
  return (
    <View style={[styles.layer, { bottom }]}>
      <PlpGradient />
      <CartBar count={count} subtotal={subtotal} nudge={coupons.data?.data?.[page]} onPress={openCart} />
    </View>
  )
}

/** Fades what scrolls behind the foot of the page. */
export const PlpGradient = () => (
  <LinearGradient
    pointerEvents="none"
    colors={['rgba(255,255,255,0)', 'rgba(255,255,255,0.5)', 'rgba(255,255,255,1)']}
    style={styles.foot}
  />
)

function useBottom() {
  const params = use(NavigationRouteContext)?.params as { isBottomBarVisible?: boolean } | undefined
  return params?.isBottomBarVisible === false && host.platform === 'ios' ? IOS_BOTTOM_WITHOUT_TAB_BAR : 0
}

function useOnReturn(listener: () => void) {
  useOnAppear(listener)
  useOnFocus(listener)
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 30 },
})
