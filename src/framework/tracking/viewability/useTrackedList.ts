import { useEffect, useState } from 'react'
import { TrackedList } from './TrackedList'
import type { TrackedRow } from './TrackedRow'
import { viewabilityConfig } from './viewabilityConfig'

/** What a drawn list reports its rows to. None of them is in view once the list has gone. */
export function useTrackedList(
  enclosingRow: TrackedRow | undefined,
  minimumViewTime = viewabilityConfig.minimumViewTime,
) {
  const [list] = useState(() => new TrackedList(enclosingRow, minimumViewTime))
  useEffect(() => enclosingRow?.registerList(list), [enclosingRow, list])
  useEffect(() => () => list.show([]), [list])
  return list
}
