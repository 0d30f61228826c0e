import type { LayoutChangeEvent } from 'react-native'
import { type SharedValue, useSharedValue } from 'react-native-reanimated'

const store =
  (height: SharedValue<number>) =>
  ({ nativeEvent }: LayoutChangeEvent) =>
    height.set(nativeEvent.layout.height)

/** How high a section's content and its first row are. Both have a likely height until they are laid out. */
export function useSharedHeight() {
  const sharedListHeight = useSharedValue(200)
  const sharedItemHeight = useSharedValue(100)
  return {
    sharedListHeight,
    sharedItemHeight,
    onLayoutListHeight: store(sharedListHeight),
    onLayoutItemHeight: store(sharedItemHeight),
  }
}

export type SharedHeight = ReturnType<typeof useSharedHeight>
