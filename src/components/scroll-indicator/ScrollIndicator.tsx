import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated'
import { color } from '../tokens/color'

type Props = {
  scrollX: SharedValue<number>
  contentWidth: number
  containerWidth: number
  width?: number
  height?: number
  borderRadius?: number
  backgroundColor?: string
  indicatorColor?: string
  /** The thumb's smallest and largest share of the track. */
  minRatio?: number
  maxRatio?: number
  containerStyle?: StyleProp<ViewStyle>
}

/** Shows how far a horizontal rail is scrolled. */
export default function ScrollIndicator({
  scrollX,
  contentWidth,
  containerWidth,
  width = 50,
  height = 5,
  borderRadius = 3,
  backgroundColor = color.grey5,
  indicatorColor = color.brenmarBlack,
  minRatio = 0.3,
  maxRatio = 0.8,
  containerStyle,
}: Props) {
  const scrollable = Math.max(0, contentWidth - containerWidth)
  const visibleShare = Math.min(containerWidth / Math.max(contentWidth, 1), 1)
  const thumbWidth = width * Math.max(minRatio, Math.min(visibleShare, maxRatio))

  const following = useAnimatedStyle(() => ({
    transform: [
      {
        translateX: interpolate(
          scrollX.get(),
          [0, Math.max(1, scrollable)],
          [0, width - thumbWidth],
          Extrapolation.CLAMP,
        ),
      },
    ],
  }))

  const track = { width, height, borderRadius, backgroundColor, borderWidth: 0.5, borderColor: color.grey4 }
  const thumb = { width: thumbWidth, height: height - 1, borderRadius, backgroundColor: indicatorColor }

  return (
    <View
      testID="scroll-indicator"
      style={[{ alignItems: 'center', justifyContent: 'center' }, containerStyle]}
    >
      <Animated.View style={[track, dimming, { opacity: scrollable > 0 ? 1 : 0.6 }]}>
        <Animated.View style={[thumb, dimming, { opacity: scrollable > 0 ? 1 : 0.4 }, following]} />
      </Animated.View>
    </View>
  )
}

const dimming = { transitionProperty: 'opacity', transitionDuration: 300 } as const
