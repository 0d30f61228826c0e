import type { ScrollView } from 'react-native'
import { useAnimatedReaction, useAnimatedRef, useScrollOffset, useSharedValue } from 'react-native-reanimated'
import { type ScrollDirection, start } from './headerOffset'
import type { useAnimatedMasthead } from './useAnimatedMasthead'

type Masthead = Pick<
  ReturnType<typeof useAnimatedMasthead>,
  'setAnimatedHeaderHeight' | 'onScrollDirectionChange'
>

/** Moves the masthead with a list, and tells it when the scrolling turns. Gives the ref for the list's scroll view. */
export function useCollapseOnScroll({ setAnimatedHeaderHeight, onScrollDirectionChange }: Masthead) {
  const scrollView = useAnimatedRef<ScrollView>()
  const offset = useScrollOffset(scrollView)
  const direction = useSharedValue<ScrollDirection>(start.direction)

  useAnimatedReaction(
    () => offset.get(),
    (position, previous) => {
      if (previous === null || position === previous) return
      setAnimatedHeaderHeight(position)
      const next = position > previous ? 'up' : 'down'
      if (next === direction.get()) return
      direction.set(next)
      onScrollDirectionChange(next, position)
    },
  )
  return scrollView
}
