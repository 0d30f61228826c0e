import type { ViewToken } from '@shopify/flash-list'
import { useEffect, useEffectEvent, useRef } from 'react'
import type { ViewabilityConfig } from 'react-native'
import type { TrackedList } from './TrackedList'

type Rows<Item> = { data?: readonly Item[] | null; keyExtractor: (item: Item, index: number) => string }

/** Keeps a tracked list informed of its rows in view; gives the listener that the drawn list calls. */
export function useRowsInView<Item>(
  list: TrackedList,
  { data, keyExtractor }: Rows<Item>,
  viewabilityConfig: ViewabilityConfig,
) {
  const placesInView = useRef<number[]>([])

  const report = useEffectEvent(() => {
    const entries = placesInView.current.filter((place) => data && place < data.length)
    list.reportKeysInView(entries.map((place) => keyExtractor(data![place]!, place)))
  })

  // FlashList tells rows apart by their place and keeps silent when other data takes the same places.
  const { minimumViewTime = 0 } = viewabilityConfig
  useEffect(() => {
    const timer = setTimeout(() => report(), minimumViewTime)
    return () => clearTimeout(timer)
  }, [data, minimumViewTime])

  return {
    viewabilityConfig,
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<Item>[] }) => {
      placesInView.current = viewableItems.flatMap(({ index }) => index ?? [])
      list.reportKeysInView(viewableItems.map(({ key }) => key))
    },
  }
}
