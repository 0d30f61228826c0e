import { type ReactNode, useEffect } from 'react'
import { useRenewed } from '@/core/utils/useRenewed'
import { type Position, type TrackedList, TrackedRow, ViewabilityContext } from './viewability/TrackedList'

type Props = { list: TrackedList; rowKey: string; position: Position; children: ReactNode }

/** Tells what stands in a row which row it is. */
export function ListRow({ list, rowKey, position, children }: Props) {
  const row = useRenewed(
    () => new TrackedRow(list, rowKey, position),
    (current) => current.key === rowKey,
  )
  useEffect(() => list.hold(row), [list, row])
  return <ViewabilityContext value={row}>{children}</ViewabilityContext>
}
