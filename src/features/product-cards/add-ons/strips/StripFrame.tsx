import { type PropsWithChildren, useEffect } from 'react'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import { useAddons } from '../AddonProvider'
import { type Strip, STRIP_MOTION } from '../AddonRegister'
import { useQuantitySinceAdd } from '../useQuantitySinceAdd'

type Props = PropsWithChildren<{
  row: string
  strip: Strip
  height: number
  foldedHeight?: number
}>

/** Slides a strip out from under its row and back. It goes when its product has left the cart. */
export function StripFrame({ row, strip, height, foldedHeight, children }: Props) {
  const { register } = useAddons()
  const hasLeftCart = useQuantitySinceAdd(strip.anchorId) === 0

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
