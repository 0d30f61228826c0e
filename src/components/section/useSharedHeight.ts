import { type SharedValue, useSharedValue } from 'react-native-reanimated'
import { whileShown } from '@/core/utils/whileShown'

const store = (height: SharedValue<number>) => whileShown((layout) => height.set(layout.height))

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
