import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { type SharedValue, useAnimatedReaction, useDerivedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { ListRow } from '../ListRow'
import {
  getPosition,
  type TrackedList,
  useTrackedList,
  useViewabilityContext,
} from '../viewability/TrackedList'
import { type Extent, rowsInSight, useKeysInSight, useStackedRows } from '../viewability/stackedRows'
import { ROOM_AHEAD, useColumn } from './ColumnContext'

type Props<Item> = {
  data: readonly Item[]
  keyExtractor: (item: Item, index: number) => string
  renderItem: (item: Item, index: number) => ReactNode
  /** Where in the column's row these rows begin, and how much of them can show at most. */
  frame: SharedValue<Extent>
  /** How high a row is likely to be. */
  rowHeight: number
}

/** Which rows are drawn, and how much room the others take. */
type Drawn = { first: number; last: number; heights: number[] }

const FIRST_ROWS = 2

/**
 * Many rows inside one row of a `TrackedColumn`. Only those near the customer are drawn; the others leave their room
 * free. They learn when they are seen.
 */
export function ColumnRows<Item>({ data, keyExtractor, renderItem, frame, rowHeight }: Props<Item>) {
  const column = useColumn()
  const enclosingRow = useViewabilityContext()!
  const list = useTrackedList(enclosingRow)

  const { extents, measure } = useStackedRows(data.map(keyExtractor))
  const [drawn, setDrawn] = useState<Drawn>({ first: 0, last: FIRST_ROWS - 1, heights: [] })

  const draw = (first: number, last: number, heights: number[]) => setDrawn({ first, last, heights })

  const { key: sectionKey } = enclosingRow
  const { scrollY, height: windowHeight, extents: sections } = column
  const opening = useDerivedValue(() => {
    const { top, height } = frame.get()
    const section = sections.get().find(({ key }) => key === sectionKey)
    const from = scrollY.get() - (section?.top ?? 0) - top
    return {
      from: Math.max(from, 0),
      to: Math.min(from + windowHeight.get(), height),
      windowHeight: windowHeight.get(),
    }
  })
  useKeysInSight(extents, opening, (keys) => list.show(keys))
  useAnimatedReaction(
    () => {
      const { from, to, windowHeight: height } = opening.get()
      const ahead = { from: from - ROOM_AHEAD, to: to + ROOM_AHEAD, windowHeight: height }
      const near = rowsInSight(extents.get(), ahead, 0)
      return [near[0] ?? -1, near.at(-1) ?? -1] as const
    },
    ([first, last], before) => {
      if (first === before?.[0] && last === before[1]) return
      const heights = extents.get().map(({ height }) => height)
      scheduleOnRN(draw, first, last, heights)
    },
  )

  return data.map((item, index) => {
    const key = keyExtractor(item, index)
    const isDrawn = index >= drawn.first && index <= drawn.last
    return (
      <View
        key={key}
        onLayout={(event) => measure(key, event)}
        style={!isDrawn && { height: drawn.heights[index] || rowHeight }}
      >
        {isDrawn && <Row list={list} rowKey={key} item={item} index={index} renderItem={renderItem} />}
      </View>
    )
  })
}

type RowProps<Item> = Pick<Props<Item>, 'renderItem'> & {
  list: TrackedList
  rowKey: string
  item: Item
  index: number
}

/** Keeps what it has drawn while its neighbours come and go. */
const Row = <Item,>({ list, rowKey, item, index, renderItem }: RowProps<Item>) => (
  <ListRow list={list} rowKey={rowKey} position={getPosition(index, {})}>
    {renderItem(item, index)}
  </ListRow>
)
