import type { LayoutChangeEvent } from 'react-native'
import { useDerivedValue, useSharedValue } from 'react-native-reanimated'
import { whileShown } from '@/core/utils/whileShown'
import { useRenewed } from '@/core/utils/useRenewed'
import type { StackedRow } from './rowsInSight'

/**
 * Where rows stand that lie below each other without gaps. The browser tells of a new height, not of a new place; so a
 * height belongs to its row, wherever that moves. One that is still unknown is 0.
 */
export function useStackedRows(keys: string[]) {
  const headerHeight = useSharedValue(0)
  const heights = useSharedValue<Record<string, number>>({})
  const order = useRenewed(
    () => keys,
    (known) => known.join() === keys.join(),
  )

  const extents = useDerivedValue(() => {
    let top = headerHeight.get()
    return order.map((key): StackedRow => {
      const extent = { key, top, height: heights.get()[key] ?? 0 }
      top += extent.height
      return extent
    })
  })

  return {
    extents,
    measureHeader: whileShown((layout) => headerHeight.set(layout.height)),
    measure: (key: string, event: LayoutChangeEvent) =>
      whileShown(({ height }) =>
        heights.modify((known) => {
          'worklet'
          known[key] = height
          return known
        }),
      )(event),
  }
}
