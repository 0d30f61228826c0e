import {
  createContext,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native'
import Animated, {
  type DerivedValue,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { ListRow } from './ListRow'
import { getPosition } from './viewability/getPosition'
import { type Extent, leadingRow, rowsInSight } from './viewability/rowsInSight'
import { useStackedRows } from './viewability/useStackedRows'
import { TrackedList } from './viewability/TrackedList'
import { viewabilityConfig as sharedViewabilityConfig } from './viewability/viewabilityConfig'

type Row = {
  key: string
  content: ReactNode
  /** A row that is likely to be so high is not drawn before the customer comes near it. */
  likelyHeight?: number
}

type Props = Omit<ScrollViewProps, 'onScroll' | 'ref'> & {
  rows: Row[]
  /** Stands above the rows. */
  header?: ReactNode
  /** Follows the scrolling on the UI thread. */
  scrollY: SharedValue<number>
  viewabilityConfig?: typeof sharedViewabilityConfig
  /** Told which row the customer is at. */
  onLead?: (key: string) => void
  ref?: Ref<ColumnHandle>
}

export type ColumnHandle = {
  /** Scrolls to a row unless all of it shows. */
  bringIntoSight: (key: string) => void
  /** Scrolls to a row, and leaves room above it. */
  scrollToRow: (key: string, room: number) => void
  /** Scrolls until all of a view shows below that room, wherever in the column it stands. */
  reveal: (view: View | null, room: number) => void
}

/** What the rows need to know about the column to find out what of themselves shows. */
type Column = { extents: DerivedValue<Extent[]>; scrollY: SharedValue<number>; height: SharedValue<number> }

export const ColumnContext = createContext<Column | undefined>(undefined)

/** How far beyond its edges a column draws. */
export const ROOM_AHEAD = 500

/**
 * A page of a few rows of very different height. They learn when they are seen and where they stand, like those of a
 * `BrenmarList`, and stay once they are drawn. `children` follow below them.
 */
export function TrackedColumn({
  ref,
  rows,
  header,
  scrollY,
  viewabilityConfig = sharedViewabilityConfig,
  onLead,
  children,
  onLayout,
  ...props
}: Props) {
  const { minimumViewTime, itemVisiblePercentThreshold } = viewabilityConfig
  const [list] = useState(() => new TrackedList(undefined, minimumViewTime))
  const keys = useRef<string[]>([])
  useEffect(() => {
    keys.current = rows.map(({ key }) => key)
  }, [rows])
  useEffect(() => () => list.show([]), [list])

  const { extents, measure, measureHeader } = useStackedRows()
  const height = useSharedValue(0)
  const [column] = useState<Column>({ extents, scrollY, height })
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))

  const keysAt = (places: string) =>
    places ? places.split(' ').map((place) => keys.current[Number(place)]!) : []

  const lead = (place: number) => onLead?.(keys.current[place]!)
  useAnimatedReaction(
    () => {
      const from = scrollY.get()
      return leadingRow(extents.get(), { from, to: from + height.get(), windowHeight: height.get() })
    },
    (place, before) => {
      if (place !== -1 && place !== before) scheduleOnRN(lead, place)
    },
  )

  const show = (places: string) => list.show(keysAt(places))
  useAnimatedReaction(
    () => {
      const from = scrollY.get()
      const opening = { from, to: from + height.get(), windowHeight: height.get() }
      return rowsInSight(extents.get(), opening, itemVisiblePercentThreshold).join(' ')
    },
    (places, before) => {
      if (places !== before) scheduleOnRN(show, places)
    },
  )

  const [drawn, setDrawn] = useState<ReadonlySet<string>>(new Set())
  const draw = (places: string) => setDrawn((before) => new Set([...before, ...keysAt(places)]))
  const hasRowsToCome = rows.some(({ key, likelyHeight }) => likelyHeight && !drawn.has(key))
  useAnimatedReaction(
    () => {
      if (!hasRowsToCome) return ''
      const from = scrollY.get() - ROOM_AHEAD
      const windowHeight = height.get() + 2 * ROOM_AHEAD
      return rowsInSight(extents.get(), { from, to: from + windowHeight, windowHeight }, 0).join(' ')
    },
    (places, before) => {
      if (places && places !== before) scheduleOnRN(draw, places)
    },
  )

  const scrollView = useRef<ScrollView>(null)
  const extentOf = (key: string) => extents.get()[keys.current.indexOf(key)]
  useImperativeHandle(ref, () => ({
    bringIntoSight(key) {
      const row = extentOf(key)
      const offset = scrollY.get()
      if (!row || (row.top >= offset && row.top + row.height <= offset + height.get())) return
      scrollView.current?.scrollTo({ y: row.top })
    },
    scrollToRow(key, room) {
      const row = extentOf(key)
      if (row) scrollView.current?.scrollTo({ y: Math.max(0, row.top - room) })
    },
    reveal(view, room) {
      const list = scrollView.current as View | null
      list?.measureInWindow((_left, top, _width, windowHeight) =>
        view?.measureInWindow((_x, y, _w, viewHeight) => {
          const place = y - top - room
          if (place >= 0 && y + viewHeight <= top + windowHeight) return
          scrollView.current?.scrollTo({ y: Math.max(0, scrollY.get() + place) })
        }),
      )
    },
  }))

  return (
    <Animated.ScrollView
      ref={scrollView}
      {...props}
      onScroll={follow}
      scrollEventThrottle={16}
      onLayout={(event) => {
        height.set(event.nativeEvent.layout.height)
        onLayout?.(event)
      }}
    >
      {header && (
        <View onLayout={measureHeader} style={styles.header}>
          {header}
        </View>
      )}
      <ColumnContext value={column}>
        {rows.map(({ key, content, likelyHeight }, index) => (
          <View key={key} onLayout={(event) => measure(index, event)}>
            {!likelyHeight || drawn.has(key) ? (
              <ListRow list={list} rowKey={key} position={getPosition(index, {})}>
                {content}
              </ListRow>
            ) : (
              <View style={{ height: likelyHeight }} />
            )}
          </View>
        ))}
      </ColumnContext>
      {children}
    </Animated.ScrollView>
  )
}

/** A part of it may stay in sight while the rows scroll by. */
const styles = StyleSheet.create({ header: { zIndex: 1 } })
