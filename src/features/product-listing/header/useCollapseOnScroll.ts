import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { type ScrollDirection, start } from './headerOffset'
import type { useAnimatedMasthead } from './useAnimatedMasthead'

type Masthead = Pick<
  ReturnType<typeof useAnimatedMasthead>,
  'setAnimatedHeaderHeight' | 'onScrollDirectionChange'
>

/** The list's scroll handler: moves the masthead, then tells it when the scrolling has turned. */
export function useCollapseOnScroll({ setAnimatedHeaderHeight, onScrollDirectionChange }: Masthead) {
  const position = useSharedValue(0)
  const direction = useSharedValue<ScrollDirection>(start.direction)

  return useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    setAnimatedHeaderHeight(y)
    const next = y > position.get() ? 'up' : y < position.get() ? 'down' : direction.get()
    position.set(y)
    if (next === direction.get()) return
    direction.set(next)
    onScrollDirectionChange(next, y)
  })
}
