import { NavigationRouteContext } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { host } from '@/core/host/host'
import type { PageName } from '@/shop/cart/couponNudges'
import type { CartLine } from '@/shop/cart/records'
import { onCartToastPress } from '@/shop/navigation/onCartToastPress'
import { CartBar } from './CartBar'
import { useCartBar } from './useCartBar'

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
  const { count, subtotal, nudge } = useCartBar(page, onCartValueChange)
  const bottom = useBottom()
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
      <CartBar count={count} subtotal={subtotal} nudge={nudge} onPress={openCart} />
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

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 30 },
})
