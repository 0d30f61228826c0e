import { type ReactNode, useEffect, useState } from 'react'
import { ListRow } from './ListRow'
import { getPosition } from './viewability/getPosition'
import { TrackedList } from './viewability/TrackedList'
import { useViewabilityContext } from './viewability/ViewabilityContext'
import { viewabilityConfig } from './viewability/viewabilityConfig'

/** A few rows that stand in a row of a list, all drawn at once. They are seen when that one is. */
export function TrackedRows({ rows }: { rows: { key: string; content: ReactNode }[] }) {
  const enclosingRow = useViewabilityContext()
  return <RowsInRow key={enclosingRow?.key} rows={rows} />
}

function RowsInRow({ rows }: { rows: { key: string; content: ReactNode }[] }) {
  const enclosingRow = useViewabilityContext()
  const [list] = useState(() => new TrackedList(enclosingRow, viewabilityConfig.minimumViewTime))
  useEffect(() => enclosingRow?.registerList(list), [enclosingRow, list])
  const keys = rows.map(({ key }) => key).join()
  useEffect(() => list.show(keys ? keys.split(',') : []), [list, keys])
  useEffect(() => () => list.show([]), [list])

  return rows.map(({ key, content }, index) => (
    <ListRow key={key} list={list} rowKey={key} position={getPosition(index, {})}>
      {content}
    </ListRow>
  ))
}
