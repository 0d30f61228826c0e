import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import { AnimatedCounter } from '@/components/stepper/AnimatedCounter'
import { cardLook, StepperFrame } from '@/components/stepper/StepperFrame'
import LegacyColors from '@/components/tokens/LegacyColors'
import { type useCart, useCartCount } from '@/shop/cart/useCart'
import { AddButton } from './AddButton'
import { boxes, type ButtonSize, eachSize, isCompact, raised } from './sizes'

/** Runs what a first tap on "Add" needs. A module otherwise runs when it is first used, and holds up that tap. */
export const runStepperModules = () => [ATCExpandedView, StepperFrame, AnimatedCounter, ActivityIndicator]

type Props = ReturnType<typeof useCart> & {
  productId: string
  size: ButtonSize
  collapsedWidth: number
  style?: StyleProp<ViewStyle>
}

/** The control of a product that the cart holds, or that the customer has just tapped. */
export function ATCExpandedView({
  productId,
  size,
  collapsedWidth,
  style,
  addToCart,
  removeFromCart,
}: Props) {
  const { count, countBefore, isBusy, hasChanged } = useCartCount(productId)
  const frame = { count, countBefore, isLoading: isBusy, onMinus: removeFromCart, onPlus: addToCart }

  if (isCompact(size)) {
    const collapsed = count === 0 && { width: collapsedWidth }
    return (
      <Animated.View testID="addToCart" style={[styles.box, boxes[size], motion.resize, collapsed, style]}>
        <StepperFrame
          {...frame}
          look={looks[size]}
          plusStyle={[styles.compactPlus, motion.resize, collapsed && [styles.lonePlus, collapsed]]}
        />
      </Animated.View>
    )
  }

  const isFaceShown = count === 0 && !isBusy
  return (
    <View testID="addToCart" style={[styles.box, boxes[size], style]}>
      <StepperFrame {...frame} look={looks[size]} isCovered={isFaceShown}>
        {(isFaceShown || countBefore === 0) && (
          <AnimatedAddButton
            size={size}
            onPress={addToCart}
            aria-hidden={count > 0}
            pointerEvents={count === 0 ? 'auto' : 'none'}
            style={[styles.face, hasChanged && (isFaceShown ? faces[size].enter : faces[size].leave)]}
          />
        )}
      </StepperFrame>
    </View>
  )
}

const looks = eachSize((box) => ({ ...cardLook, frame: { borderRadius: box.borderRadius } }))

const AnimatedAddButton = Animated.createAnimatedComponent(AddButton)

const easeOut = cubicBezier(0.5, 1, 0.89, 1)

const inPlace = { opacity: 1, transform: [{ translateX: 0 }] }
const faceMotions = ({ width }: { width: number }) => {
  const away = { opacity: 0, transform: [{ translateX: width }] }
  return css.create({
    enter: {
      ...inPlace,
      animationName: css.keyframes({ from: away }),
      animationDuration: 100,
      animationTimingFunction: easeOut,
    },
    leave: {
      ...away,
      animationName: css.keyframes({ from: inPlace }),
      animationDuration: 200,
      animationTimingFunction: easeOut,
    },
  })
}
const faces = eachSize(faceMotions)

const motion = css.create({
  resize: {
    transitionProperty: ['width', 'borderTopLeftRadius', 'borderBottomLeftRadius'],
    transitionDuration: 200,
    transitionTimingFunction: easeOut,
  },
})

const styles = StyleSheet.create({
  box: { ...raised, backgroundColor: LegacyColors.GREY[500] },
  face: StyleSheet.absoluteFill,
  compactPlus: {
    flexGrow: 0,
    flexBasis: 'auto',
    width: boxes.COMPACT.width / 3,
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
  },
  lonePlus: {
    borderTopLeftRadius: boxes.COMPACT.borderRadius,
    borderBottomLeftRadius: boxes.COMPACT.borderRadius,
  },
})
