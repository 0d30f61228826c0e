import { type ReactNode, useEffect, useState } from 'react'
import { ListRow } from './ListRow'
import { TrackedList } from './viewability/TrackedList'
import { useViewabilityContext } from './viewability/ViewabilityContext'
import { viewabilityConfig } from './viewability/viewabilityConfig'

type Props = { isOpen: boolean; children: ReactNode }

/** A part of a row that can be folded away. Nothing in it is seen meanwhile. */
export function TrackedFold({ isOpen, children }: Props) {
  const enclosingRow = useViewabilityContext()!
  const [list] = useState(() => new TrackedList(enclosingRow, viewabilityConfig.minimumViewTime))
  useEffect(() => enclosingRow.registerList(list), [enclosingRow, list])
  useEffect(() => {
    list.show(isOpen ? ['body'] : [])
    return () => list.show([])
  }, [list, isOpen])

  return (
    <ListRow list={list} rowKey="body" position={enclosingRow.position}>
      {children}
    </ListRow>
  )
}
