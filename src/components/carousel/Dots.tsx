import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  type AnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated'
import { screenWidth } from '@/core/utils/screen'
import { resolveToken, type Color } from '../tokens/tokens'

type DotProps = {
  scrollX: SharedValue<number>
  pageWidth: number
  /** Width, opacity and colour of a dot: at rest, and with its page in view. */
  width: [rest: number, active: number]
  opacity: [rest: number, active: number]
  color: [rest: string, active: string]
  dotStyle?: StyleProp<ViewStyle>
}

type Props = DotProps & { count: number; style?: StyleProp<AnimatedStyle<ViewStyle>> }

/** One dot a page. The change from one to the next follows the finger. */
function DotRow({ count, style, ...dot }: Props) {
  if (count < 2) return null
  return (
    <Animated.View pointerEvents="none" style={[styles.row, style]}>
      {Array.from({ length: count }, (_, page) => (
        <Dot key={page} page={page} {...dot} />
      ))}
    </Animated.View>
  )
}

function Dot({ page, scrollX, pageWidth, width, opacity, color, dotStyle }: DotProps & { page: number }) {
  const following = useAnimatedStyle(() => {
    const distance = Math.min(Math.abs(scrollX.get() / pageWidth - page), 1)
    return {
      width: interpolate(distance, [1, 0], width),
      opacity: interpolate(distance, [1, 0], opacity),
      backgroundColor: interpolateColor(distance, [1, 0], color),
    }
  })
  return <Animated.View style={[styles.dot, dotStyle, following]} />
}

const SIZE = 6

type IndicatorProps = {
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
}: IndicatorProps) {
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

type ExpandingProps = {
  scrollX: SharedValue<number>
  data: readonly unknown[]
  dotStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  inActiveDotOpacity?: number
  inActiveDotColor?: string
  expandingDotWidth?: number
  activeDotColor?: string
  containerWidth?: number
}

/** Dots whose one for the page in view is wider and of another colour. A 0 or an empty text counts as not given. */
export function ExpandingDot({
  scrollX,
  data,
  dotStyle,
  containerStyle,
  inActiveDotOpacity,
  inActiveDotColor,
  expandingDotWidth,
  activeDotColor,
  containerWidth = screenWidth,
}: ExpandingProps) {
  const restWidth = StyleSheet.flatten(dotStyle)?.width
  return (
    <DotRow
      scrollX={scrollX}
      count={data.length}
      pageWidth={containerWidth}
      width={[Number(restWidth) || 10, expandingDotWidth || 20]}
      opacity={[inActiveDotOpacity || 0.5, 1]}
      color={[inActiveDotColor || '#000', activeDotColor || '#347af0']}
      dotStyle={dotStyle}
      style={[{ bottom: 20 }, containerStyle]}
    />
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', alignSelf: 'center', flexDirection: 'row' },
  dot: { width: 10, height: 10, borderRadius: 5, marginHorizontal: 5 },
})
