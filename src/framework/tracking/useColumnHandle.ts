import { type Ref, type RefObject, useImperativeHandle } from 'react'
import type { ScrollView, View } from 'react-native'
import type { Column } from './ColumnContext'

export type ColumnHandle = {
  /** Scrolls to a row unless all of it shows. */
  bringIntoSight: (key: string) => void
  /** Scrolls to a row, and leaves room above it. */
  scrollToRow: (key: string, room: number) => void
  /** Scrolls a row to where that share of the room which it leaves free lies above it. */
  placeRow: (key: string, share: number) => void
  /** Scrolls until all of a view shows between what covers the column, wherever in it the view stands. */
  reveal: (view: View | null, above: number, below: number) => void
}

/** Lets the owner of a column scroll it. */
export function useColumnHandle(
  ref: Ref<ColumnHandle> | undefined,
  scrollView: RefObject<ScrollView | null>,
  { extents, scrollY, height }: Column,
) {
  useImperativeHandle(ref, () => {
    const scrollTo = (y: number) => scrollView.current?.scrollTo({ y: Math.max(0, y) })
    const extentOf = (key: string) => extents.get().find((row) => row.key === key)
    return {
      bringIntoSight(key) {
        const row = extentOf(key)
        const offset = scrollY.get()
        if (!row || (row.top >= offset && row.top + row.height <= offset + height.get())) return
        scrollTo(row.top)
      },
      scrollToRow(key, room) {
        const row = extentOf(key)
        if (row) scrollTo(row.top - room)
      },
      placeRow(key, share) {
        const row = extentOf(key)
        if (row) scrollTo(row.top - share * (height.get() - row.height))
      },
      reveal(view, above, below) {
        const list = scrollView.current as View | null
        list?.measureInWindow((_x, top, _width, listHeight) =>
          view?.measureInWindow((_left, y, _viewWidth, viewHeight) => {
            const place = y - top - above
            if (place < 0 || y + viewHeight > top + listHeight - below) scrollTo(scrollY.get() + place)
          }),
        )
      },
    }
  })
}
