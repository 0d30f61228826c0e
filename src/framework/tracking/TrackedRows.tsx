import { type ReactNode, useEffect, useState } from 'react'
import { View } from 'react-native'
import { measure, useAnimatedReaction, useAnimatedRef, useDerivedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useColumn } from './ColumnContext'
import { ListRow } from './ListRow'
import { getPosition } from './viewability/getPosition'
import { keysInSight } from './viewability/rowsInSight'
import { TrackedList } from './viewability/TrackedList'
import { useStackedRows } from './viewability/useStackedRows'
import { useViewabilityContext } from './viewability/ViewabilityContext'
import { viewabilityConfig } from './viewability/viewabilityConfig'

type Props = { rows: { key: string; content: ReactNode }[] }

/** A few rows anywhere inside a row of a `TrackedColumn`, all drawn at once. They learn when they are seen. */
export function TrackedRows({ rows }: Props) {
  const enclosingRow = useViewabilityContext()!
  const [list] = useState(() => new TrackedList(enclosingRow, viewabilityConfig.minimumViewTime))
  useEffect(() => enclosingRow.registerList(list), [enclosingRow, list])
  useEffect(() => () => list.show([]), [list])

  const { extents: sections, scrollY, height, start } = useColumn()
  const { extents, measure: measureRow } = useStackedRows(rows.map(({ key }) => key))
  const box = useAnimatedRef<View>()

  // Whatever moves these rows within the column changes the height of a section or of a row.
  const top = useDerivedValue(() => {
    const isLaidOut = [...sections.get(), ...extents.get()].some((row) => row.height > 0)
    const [own, column] = isLaidOut ? [measure(box), measure(start)] : []
    return own && column ? own.pageY - column.pageY : undefined
  })
  const show = (seen: string[]) => list.show(seen)
  useAnimatedReaction(
    () => {
      const place = top.get()
      if (place === undefined) return []
      const from = scrollY.get() - place
      const opening = { from, to: from + height.get(), windowHeight: height.get() }
      return keysInSight(extents.get(), opening)
    },
    (seen, before) => {
      if (seen.join() !== before?.join()) scheduleOnRN(show, seen)
    },
  )

  return (
    <View ref={box} collapsable={false}>
      {rows.map(({ key, content }, index) => (
        <View key={key} onLayout={(event) => measureRow(key, event)}>
          <ListRow list={list} rowKey={key} position={getPosition(index, {})}>
            {content}
          </ListRow>
        </View>
      ))}
    </View>
  )
}
