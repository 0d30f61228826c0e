import type { ImageSource } from 'expo-image'
import { StyleSheet } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { Picture } from '@/components/media/Picture'

type Props = { source: ImageSource; zoomFactor?: number }

/** A double tap brings the picture nearer, the next one puts it back. */
export function ImageWithTapToZoom({ source, zoomFactor }: Props) {
  const isZoomed = useSharedValue(false)
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => {
      isZoomed.set(!isZoomed.get())
    })
  const zoom = useAnimatedStyle(() => ({
    transform: [{ scale: withSpring(isZoomed.get() ? zoomFactor || 2 : 1) }],
  }))

  return (
    <GestureDetector gesture={doubleTap}>
      <Animated.View style={[StyleSheet.absoluteFill, zoom]}>
        <Picture source={source} contentFit="contain" style={StyleSheet.absoluteFill} />
      </Animated.View>
    </GestureDetector>
  )
}
