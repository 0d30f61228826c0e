import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'

/** What drives a toast of either look. */
export type ToastLook = {
  showToast(): void
  /** Fulfilled when the toast is out of sight. */
  hideToast(): Promise<void>
}

export function useToastMotion(hiddenOffset: number) {
  const offset = useSharedValue(hiddenOffset)
  const opacity = useSharedValue(0)
  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }))
  return { offset, opacity, motion }
}
