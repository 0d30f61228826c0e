import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { type CSSStyle } from 'react-native-reanimated'
import LegacyColors from '../tokens/LegacyColors'
import { AnimatedCounter, type AnimatedCounterProps } from './AnimatedCounter'
import { BlockingPressable } from '../pressable/BlockingPressable'
import { Sign } from './Sign'

type Props = AnimatedCounterProps & {
  onMinus: () => void
  onPlus: () => void
  borderRadius: number
  /** For a plus that moves. */
  plusStyle?: StyleProp<CSSStyle<ViewStyle>>
  /** What lies over the cells. */
  children?: ReactNode
}

/** Minus, count and plus side by side. */
export function StepperFrame({ onMinus, onPlus, borderRadius, plusStyle, children, ...counter }: Props) {
  const plus = { accessibilityLabel: 'Add one', onPress: onPlus, children: <Sign symbol="+" /> }
  return (
    <View style={[styles.frame, { borderRadius }]}>
      <BlockingPressable accessibilityLabel="Remove one" onPress={onMinus} style={styles.button}>
        <Sign symbol="−" />
      </BlockingPressable>
      <View style={styles.count}>
        <AnimatedCounter {...counter} />
      </View>
      {plusStyle ? (
        <AnimatedPressable {...plus} style={[styles.button, plusStyle]} />
      ) : (
        <BlockingPressable {...plus} style={styles.button} />
      )}
      {children}
    </View>
  )
}

const AnimatedPressable = Animated.createAnimatedComponent(BlockingPressable)

const cell = {
  flexGrow: 1,
  flexBasis: 0,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
} as const
const styles = StyleSheet.create({
  frame: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  button: { ...cell, backgroundColor: LegacyColors.WHITE },
  count: cell,
})
