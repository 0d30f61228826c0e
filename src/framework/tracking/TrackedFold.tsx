import { type ReactNode, useEffect } from 'react'
import { ListRow } from './ListRow'
import { useTrackedList, useViewabilityContext } from './viewability/TrackedList'

type Props = { isOpen: boolean; children: ReactNode }

/** A part of a row that can be folded away. Nothing in it is seen meanwhile. */
export function TrackedFold({ isOpen, children }: Props) {
  const enclosingRow = useViewabilityContext()!
  const list = useTrackedList(enclosingRow)
  useEffect(() => list.show(isOpen ? ['body'] : []), [list, isOpen])

  return (
    <ListRow list={list} rowKey="body" position={enclosingRow.position}>
      {children}
    </ListRow>
  )
}
