import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  type AnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated'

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
export function DotRow({ count, style, ...dot }: Props) {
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

const styles = StyleSheet.create({
  row: { position: 'absolute', alignSelf: 'center', flexDirection: 'row' },
  dot: { width: 10, height: 10, borderRadius: 5, marginHorizontal: 5 },
})
