import { type ReactNode, useState } from 'react'
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { CoveredContext } from '@/core/screens/usePageInSight'

type Props = { scrollY: SharedValue<number>; distance: number; children: ReactNode }

/** Lets videos and animations in it rest while the page is scrolled that far. */
export function RestWhenScrolledAway({ scrollY, distance, children }: Props) {
  const [isAway, setIsAway] = useState(false)
  useAnimatedReaction(
    () => scrollY.get() >= distance,
    (now, before) => {
      if (now !== Boolean(before)) scheduleOnRN(setIsAway, now)
    },
  )
  return <CoveredContext value={isAway}>{children}</CoveredContext>
}
