import { useEffect, useEffectEvent } from 'react'
import { useViewabilityContext } from './TrackedList'

/** Runs each time the row of a `BrenmarList` around the caller has come into view. */
export function useOnSeen(listener: () => void) {
  const row = useViewabilityContext()
  const tell = useEffectEvent(listener)
  useEffect(() => row?.registerOnImpression(() => tell()), [row])
}
