import { Pressable, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import LegacyColors from '@/components/tokens/LegacyColors'
import { CartBar, nudgeLooks } from '@/shop/cart-bar/CartBar'
import { useCartBar } from '@/shop/cart-bar/useCartBar'
import { NudgeState } from '@/shop/cart/couponNudges'
import { onCartToastPress } from '@/shop/navigation/onCartToastPress'
import { useSearchContext } from '../state/SearchProvider'

const looks: typeof nudgeLooks = {
  ...nudgeLooks,
  [NudgeState.NotApplicable]: {
    ...nudgeLooks[NudgeState.NotApplicable]!,
    text: LegacyColors.BRENMAR_BLACK,
  },
}

/** The cart over the foot of the page, while it holds something. */
export function CartCroutonView({ canNavigate }: { canNavigate: boolean }) {
  const { count, subtotal, nudge } = useCartBar('others')
  const { getSource } = useSearchContext()
  const { bottom } = useSafeAreaInsets()
  if (count === 0) return null

  const openCart = () =>
    void onCartToastPress({
      previousPageSource: getSource(),
      previousPageSourceInfo: -1,
      isRNCartNavigationSupported: canNavigate,
    })
  return (
    <Pressable onPress={openCart} style={[styles.place, { bottom: bottom + (canNavigate ? 26 : 10) }]}>
      <CartBar
        count={count}
        subtotal={subtotal}
        nudge={looks[nudge?.nudgeState ?? ''] && nudge}
        looks={looks}
        onPress={openCart}
        style={styles.bar}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16 },
  bar: { marginHorizontal: 0, marginBottom: 0 },
})
