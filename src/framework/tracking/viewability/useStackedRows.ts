import type { LayoutChangeEvent } from 'react-native'
import { useDerivedValue, useSharedValue } from 'react-native-reanimated'
import type { Extent } from './rowsInSight'

/** Where rows stand that lie below each other without gaps. The browser tells of a new height, not of a new place. */
export function useStackedRows() {
  const headerHeight = useSharedValue(0)
  const heights = useSharedValue<number[]>([])

  const extents = useDerivedValue(() => {
    let top = headerHeight.get()
    return heights.get().map((height): Extent => {
      const extent = { top, height }
      top += height
      return extent
    })
  })

  return {
    extents,
    measureHeader: ({ nativeEvent }: LayoutChangeEvent) => headerHeight.set(nativeEvent.layout.height),
    measure(place: number, { nativeEvent: { layout } }: LayoutChangeEvent) {
      heights.modify((known) => {
        'worklet'
        known[place] = layout.height
        return known
      })
    },
  }
}
