import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import Animated, { type CSSStyle } from 'react-native-reanimated'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { AnimatedCounter } from './AnimatedCounter'
import { BlockingPressable } from './BlockingPressable'
import { Sign } from './Sign'

type Props = {
  count: number
  isLoading: boolean
  onMinus: () => void
  onPlus: () => void
  style?: StyleProp<ViewStyle>
  plusStyle?: StyleProp<CSSStyle<ViewStyle>>
  countStyle?: StyleProp<ViewStyle>
  countTextStyle?: StyleProp<TextStyle>
  spinnerColor?: string
  /** What lies over the cells. */
  children?: ReactNode
}

/** Minus, count and plus side by side. */
export function StepperFrame({ onMinus, onPlus, style, plusStyle, countStyle, children, ...counter }: Props) {
  const { countTextStyle = Typography.title8, ...count } = counter
  return (
    <View style={[styles.frame, style]}>
      <BlockingPressable accessibilityLabel="Remove one" onPress={onMinus} style={styles.button}>
        <Sign symbol="−" />
      </BlockingPressable>
      <View style={[styles.count, countStyle]}>
        <AnimatedCounter {...count} style={countTextStyle} />
      </View>
      <AnimatedPressable accessibilityLabel="Add one" onPress={onPlus} style={[styles.button, plusStyle]}>
        <Sign symbol="+" />
      </AnimatedPressable>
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
