import { type PropsWithChildren, useEffect, useSyncExternalStore } from 'react'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import { useCartQuantity } from '@/shop/cart/useCart'
import { useAddons } from './AddonProvider'
import { type Strip, STRIP_MOTION } from './AddonRegister'

type Props = PropsWithChildren<{
  row: string
  strip: Strip
  height: number
  foldedHeight?: number
}>

/** Slides a strip out from under its row and back. It goes when its product has left the cart. */
export function StripFrame({ row, strip, height, foldedHeight, children }: Props) {
  const { register } = useAddons()
  const hasLeftCart = useCartQuantity(strip.anchorId) === 0

  useEffect(() => {
    if (hasLeftCart) void register.close(row)
  }, [hasLeftCart, register, row])

  const heights = { opening: height, open: height, folded: foldedHeight, closing: 0 }
  return (
    <Animated.View
      style={[
        motion.sliding,
        { height: heights[strip.phase] },
        strip.phase === 'opening' && motion.comingOut,
      ]}
    >
      {children}
    </Animated.View>
  )
}

const easeInOut = cubicBezier(0.45, 0, 0.55, 1)

const motion = css.create({
  sliding: {
    overflow: 'hidden',
    transitionProperty: 'height',
    transitionDuration: STRIP_MOTION,
    transitionTimingFunction: easeInOut,
  },
  comingOut: {
    animationName: { from: { height: 0 } },
    animationDuration: STRIP_MOTION,
    animationTimingFunction: easeInOut,
  },
})

export function useStrip(row: string) {
  const { register } = useAddons()
  return useSyncExternalStore(register.subscribe, () => register.stripOf(row))
}
