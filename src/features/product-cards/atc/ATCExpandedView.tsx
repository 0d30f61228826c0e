import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import LegacyColors from '@/components/tokens/LegacyColors'
import { AddButton } from './AddButton'
import type { Stepper, Steps } from './createStepper'
import { boxes, type ButtonSize, raised } from './sizes'
import { StepperFrame } from './StepperFrame'
import { useStepper } from './useStepper'

type Props = Steps & {
  stepper: Stepper
  quantity: number
  size: ButtonSize
  collapsedWidth: number
  style?: StyleProp<ViewStyle>
}

/** The control of a product that the cart holds, or that the customer has just tapped. */
export function ATCExpandedView({ stepper, quantity, size, collapsedWidth, style, ...steps }: Props) {
  const { count, isBusy } = useStepper(stepper, quantity, steps)
  const box = boxes[size]
  const frame = {
    count,
    isLoading: isBusy,
    onMinus: stepper.minus,
    onPlus: stepper.plus,
    style: { borderRadius: box.borderRadius },
  }

  if (size === 'COMPACT') {
    const collapsed = count === 0 && { width: collapsedWidth }
    return (
      <Animated.View testID="addToCart" style={[styles.box, box, motion.resize, collapsed, style]}>
        <StepperFrame
          {...frame}
          plusStyle={[styles.compactPlus, motion.resize, collapsed && [styles.lonePlus, collapsed]]}
        />
      </Animated.View>
    )
  }

  const isFaceShown = count === 0 && !isBusy
  return (
    <View testID="addToCart" style={[styles.box, box, style]}>
      <StepperFrame {...frame}>
        <Animated.View
          aria-hidden={count > 0}
          pointerEvents={count === 0 ? 'auto' : 'none'}
          style={[
            styles.face,
            isFaceShown
              ? motion.enter
              : [motion.leave, { opacity: 0, transform: [{ translateX: box.width }] }],
          ]}
        >
          <AddButton size={size} onPress={stepper.plus} />
        </Animated.View>
      </StepperFrame>
    </View>
  )
}

const easeOut = cubicBezier(0.5, 1, 0.89, 1)

const motion = css.create({
  resize: {
    transitionProperty: ['width', 'borderTopLeftRadius', 'borderBottomLeftRadius'],
    transitionDuration: 200,
    transitionTimingFunction: easeOut,
  },
  enter: {
    opacity: 1,
    transform: [{ translateX: 0 }],
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: 100,
    transitionTimingFunction: easeOut,
  },
  leave: {
    transitionProperty: ['opacity', 'transform'],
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
