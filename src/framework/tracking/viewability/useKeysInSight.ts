import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { keysInSight, type Opening, type StackedRow } from './rowsInSight'

/** Tells which rows show that share of themselves, whenever others do. Nothing is watched for nobody. */
export function useKeysInSight(
  extents: SharedValue<StackedRow[]>,
  /** Nothing while the place of the rows is unknown. */
  opening: Pick<SharedValue<Opening | undefined>, 'get'>,
  tell: ((keys: string[]) => void) | undefined,
  percent?: number,
) {
  const isWatching = Boolean(tell)
  const tellKeys = (keys: string[]) => tell?.(keys)
  useAnimatedReaction(
    () => {
      const now = isWatching ? opening.get() : undefined
      return now ? keysInSight(extents.get(), now, percent) : []
    },
    (keys, before) => {
      if (keys.join() !== before?.join()) scheduleOnRN(tellKeys, keys)
    },
  )
}
