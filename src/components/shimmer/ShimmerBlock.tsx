import type { StyleProp, ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { color } from '../tokens/color'

type Props = { baseColor?: string; highlightColor?: string; style: StyleProp<ViewStyle> }

/** Stands where content is still loading: its style gives it the size and shape of what is to come. */
export function ShimmerBlock({
  baseColor = color.shimmer,
  highlightColor = color.shimmerHighlight,
  style,
}: Props) {
  return (
    <Animated.View
      style={[
        { borderRadius: 6, backgroundColor: baseColor },
        style,
        {
          animationName: { '50%': { backgroundColor: highlightColor } },
          animationDuration: 1200,
          animationIterationCount: 'infinite',
          animationTimingFunction: 'ease-in-out',
        },
      ]}
    />
  )
}
