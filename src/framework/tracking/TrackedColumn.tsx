import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { type LayoutChangeEvent, type ScrollView, type ScrollViewProps, View } from 'react-native'
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { ListRow } from './ListRow'
import { getPosition } from './viewability/getPosition'
import { type Extent, rowsInSight } from './viewability/rowsInSight'
import { TrackedList } from './viewability/TrackedList'
import { viewabilityConfig } from './viewability/viewabilityConfig'

type Props = Omit<ScrollViewProps, 'onScroll' | 'ref'> & {
  rows: { key: string; content: ReactNode }[]
  /** Follows the scrolling on the UI thread. */
  scrollY: SharedValue<number>
  ref?: Ref<ColumnHandle>
}

export type ColumnHandle = {
  /** Scrolls to a row unless all of it shows. */
  bringIntoSight: (key: string) => void
}

/**
 * A page of a few rows of very different height, all drawn at once. They learn when they are seen and where they
 * stand, like those of a `BrenmarList`. `children` follow below them.
 */
export function TrackedColumn({ ref, rows, scrollY, children, onLayout, ...props }: Props) {
  const [list] = useState(() => new TrackedList(undefined, viewabilityConfig.minimumViewTime))
  const keys = useRef<string[]>([])
  useEffect(() => {
    keys.current = rows.map(({ key }) => key)
  }, [rows])
  useEffect(() => () => list.show([]), [list])

  const extents = useSharedValue<Extent[]>([])
  const height = useSharedValue(0)
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))

  const show = (places: string) =>
    list.show(places ? places.split(' ').map((place) => keys.current[Number(place)]!) : [])
  useAnimatedReaction(
    () => rowsInSight(extents.get(), scrollY.get(), height.get()).join(' '),
    (places, before) => {
      if (places !== before) scheduleOnRN(show, places)
    },
  )

  const measure = (place: number, { nativeEvent: { layout } }: LayoutChangeEvent) =>
    extents.modify((known) => {
      'worklet'
      known[place] = { top: layout.y, height: layout.height }
      return known
    })

  const scrollView = useRef<ScrollView>(null)
  useImperativeHandle(ref, () => ({
    bringIntoSight(key) {
      const row = extents.get()[keys.current.indexOf(key)]
      const offset = scrollY.get()
      if (!row || (row.top >= offset && row.top + row.height <= offset + height.get())) return
      scrollView.current?.scrollTo({ y: row.top })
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
      {rows.map(({ key, content }, index) => (
        <View key={key} onLayout={(event) => measure(index, event)}>
          <ListRow list={list} rowKey={key} position={getPosition(index, {})}>
            {content}
          </ListRow>
        </View>
      ))}
      {children}
    </Animated.ScrollView>
  )
}
