/*
 * Shows a message and a bar that fills up while the order can still be cancelled, and takes both
 * away afterwards. The end is the time of the order plus the allowed span. The countdown decides
 * whether the card stays, while the bar runs towards the same end by an animation of its own and
 * needs no renders to move.
 */
import { useState } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { Info } from '@/components/icons/icons'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { MINUTE, useCountdown } from '@/core/utils/useCountdown'
import { convertToMilliseconds, elapsedShare } from '../../data/elapsedShare'
import { TrackingCard } from '../TrackingCard'

type Props = {
  orderCreatedAt?: string
  timeLimit?: number
  timeUnit?: string
  cancellationMessage?: string
  showBottomSheetHandler: () => void
}

/** How long the order can still be cancelled. Gone when that time is over. */
export function CancellationTimeProgressBar({
  orderCreatedAt = '',
  timeLimit = 0,
  timeUnit = '',
  cancellationMessage,
  showBottomSheetHandler,
}: Props) {
  const created = Date.parse(orderCreatedAt)
  const window = convertToMilliseconds(timeLimit, timeUnit)
  // An order made at 10:00 with a span of 30 minutes ends at 10:30. The hook must stay above the
  // early return, since hooks have to run in the same order on each render.
  const isWithin = useCountdown(created + window, MINUTE) > 0
  if (!isWithin || !timeUnit || !cancellationMessage) return null

  // The key starts Fill afresh when the order time or the span changes; without it, Fill would
  // keep the animation worked out on its first render.
  return (
    <TrackingCard style={styles.card}>
      <View style={styles.row}>
        <Text variant="title8" color="$smokeyGreyLight" style={styles.message}>
          {cancellationMessage}
        </Text>
        <AnimatedPressable
          accessibilityLabel="About cancelling"
          role="button"
          hitSlop={10}
          onPress={showBottomSheetHandler}
        >
          <Info size={14} />
        </AnimatedPressable>
      </View>
      <View style={styles.track}>
        <Fill key={`${created} ${window}`} from={created} until={created + window} />
      </View>
    </TrackingCard>
  )
}

/** Grows to the whole width by one animation, however long that takes. */
function Fill({ from, until }: { from: number; until: number }) {
  // Worked out once and kept, because a fresh Date.now() on each render would give a new
  // animation. With a share of 0.4 and 360,000 ms to go, the bar starts at 40% and grows evenly
  // for six minutes. Math.max keeps the duration from turning negative once the end has passed.
  const [growing] = useState(() => {
    const now = Date.now()
    return {
      animationName: {
        from: { width: `${elapsedShare(from, until, now) * 100}%` },
        to: { width: '100%' },
      },
      animationDuration: Math.max(0, until - now),
      animationTimingFunction: 'linear',
      animationFillMode: 'forwards',
    } as const
  })
  return <Animated.View style={[styles.fill, growing]} />
}

const styles = tokenStyles({
  card: { gap: '$3', borderColor: '$grey4' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  message: { flex: 1, lineHeight: 18.9 },
  track: { height: 5, overflow: 'hidden', borderRadius: 5, backgroundColor: 'rgba(192, 193, 195, 0.5)' },
  fill: { height: 5, borderRadius: 5, backgroundColor: '$heartyRed' },
})
