import { interpolate, interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { CommonConstants } from '@/core/utils/CommonConstants'

const H = CommonConstants.HEADER_HEIGHT

/**
 * What changes while the page scrolls over its masthead, on the UI thread: the title goes and comes back, everything
 * over the picture turns from white to black, and the picture itself moves up and fades. It takes `distance` of scrolling.
 */
export function useAnimatedTransition(sharedY: SharedValue<number>, distance: number) {
  const animatedTextStyle = useAnimatedStyle(() => ({
    color: interpolateColor(sharedY.get(), [0, distance], ['white', 'black']),
    opacity: interpolate(sharedY.get(), [0, H, distance - H, distance], [1, 0, 0, 1], 'clamp'),
  }))
  const animatedWhiteBackIconStyle = useAnimatedStyle(() => ({
    opacity: interpolate(sharedY.get(), [0, H], [1, 0], 'clamp'),
  }))
  const animatedBlackBackIconStyle = useAnimatedStyle(() => ({
    opacity: interpolate(sharedY.get(), [0, distance], [0, 1], 'clamp'),
  }))
  const animatedHeightStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(sharedY.get(), [0, distance], [0, -distance], 'clamp') }],
  }))
  /** Of a white veil over the picture. */
  const animatedWrapperStyle = useAnimatedStyle(() => ({
    opacity: interpolate(sharedY.get(), [0, distance], [0, 1], 'clamp'),
  }))
  return {
    animatedTextStyle,
    animatedWhiteBackIconStyle,
    animatedBlackBackIconStyle,
    animatedHeightStyle,
    animatedWrapperStyle,
  }
}
