import { useState } from 'react'
import { useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { keysInSight } from '../viewability/stackedRows'
import { type Column, ROOM_AHEAD } from './ColumnContext'

/** The keys of the rows that the customer has come near to by now. Nothing is watched where nobody waits for that. */
export function useRowsReached(
  { extents, scrollY, height }: Column,
  isAwaited: (reached: ReadonlySet<string>) => boolean,
) {
  const [reached, setReached] = useState<ReadonlySet<string>>(new Set())
  const isWatching = isAwaited(reached)
  const reach = (keys: string[]) => setReached((before) => new Set([...before, ...keys]))

  useAnimatedReaction(
    () => {
      if (!isWatching) return []
      const from = scrollY.get() - ROOM_AHEAD
      const windowHeight = height.get() + 2 * ROOM_AHEAD
      return keysInSight(extents.get(), { from, to: from + windowHeight, windowHeight }, 0)
    },
    (keys, before) => {
      if (keys.length > 0 && keys.join() !== before?.join()) scheduleOnRN(reach, keys)
    },
  )
  return reached
}
