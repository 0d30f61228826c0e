import type { ComponentProps, Ref } from 'react'
import type { FlatList } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'

/** The horizontal offset of a list, followed on the UI thread. */
export function useScrollX() {
  const scrollX = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x))
  return { onScroll, scrollX }
}

export type CarouselListProps<Item> = Omit<ComponentProps<typeof Animated.FlatList<Item>>, 'ref'> & {
  ref?: Ref<FlatList<Item>>
}

/** A horizontal list that moves one page a swipe. */
export default function CarouselList<Item>(props: CarouselListProps<Item>) {
  return (
    <Animated.FlatList<Item>
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      {...props}
    />
  )
}
