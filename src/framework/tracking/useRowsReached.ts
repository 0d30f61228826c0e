import { useState } from 'react'
import { useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { type Column, ROOM_AHEAD } from './ColumnContext'
import { rowsInSight } from './viewability/rowsInSight'

/** The keys of the rows that the customer has come near to by now. Nothing is watched where nobody waits for that. */
export function useRowsReached(
  { extents, scrollY, height }: Column,
  keysAt: (places: string) => string[],
  isAwaited: (reached: ReadonlySet<string>) => boolean,
) {
  const [reached, setReached] = useState<ReadonlySet<string>>(new Set())
  const isWatching = isAwaited(reached)
  const reach = (places: string) => setReached((before) => new Set([...before, ...keysAt(places)]))

  useAnimatedReaction(
    () => {
      if (!isWatching) return ''
      const from = scrollY.get() - ROOM_AHEAD
      const windowHeight = height.get() + 2 * ROOM_AHEAD
      return rowsInSight(extents.get(), { from, to: from + windowHeight, windowHeight }, 0).join(' ')
    },
    (places, before) => {
      if (places && places !== before) scheduleOnRN(reach, places)
    },
  )
  return reached
}
