import { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { whileShown } from '@/core/utils/whileShown'

/**
 * For an element between a list's header and its rows: it scrolls along until it is `stickyTopOffset` from the top of
 * the list, and stays there.
 */
export function useListAnimation(sharedY: SharedValue<number>, stickyTopOffset: number) {
  const headerHeight = useSharedValue(stickyTopOffset)
  return {
    onLayoutHeaderElement: whileShown((layout) => headerHeight.set(layout.height)),
    animatedStickyStyle: useAnimatedStyle(() => ({
      transform: [{ translateY: Math.max(0, sharedY.get() + stickyTopOffset - headerHeight.get()) }],
    })),
  }
}
