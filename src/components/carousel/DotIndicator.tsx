import type { StyleProp, ViewStyle } from 'react-native'
import type { AnimatedStyle, SharedValue } from 'react-native-reanimated'
import { resolveToken, type Color } from '../tokens/tokens'
import { DotRow } from './DotRow'

const SIZE = 6

type Props = {
  scrollX: SharedValue<number>
  dataLength: number
  containerWidth: number
  dotColor?: Color
  animatedOpacity?: number
  expandableDotWidth?: number
  dotSpacing?: number
  top?: number
  bottom?: number
  style?: StyleProp<AnimatedStyle<ViewStyle>>
}

/** Dots of one colour: the page in view has the full one. */
export function DotIndicator({
  scrollX,
  dataLength,
  containerWidth,
  dotColor = '$smokeyGreyDark',
  animatedOpacity = 0.3,
  expandableDotWidth = SIZE,
  dotSpacing = 2,
  top,
  bottom,
  style,
}: Props) {
  const color = resolveToken('color', dotColor) as string
  return (
    <DotRow
      scrollX={scrollX}
      count={dataLength}
      pageWidth={containerWidth}
      width={[SIZE, expandableDotWidth]}
      opacity={[animatedOpacity, 1]}
      color={[color, color]}
      dotStyle={{ height: SIZE, borderRadius: SIZE / 2, marginHorizontal: dotSpacing }}
      style={[{ top, bottom }, style]}
    />
  )
}
