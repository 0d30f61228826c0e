/*
 * Renders a message and, to its right, either a retry link or a running countdown, not both. A
 * ctaLabel decides for the link; without one the counter shows as long as the given times leave
 * something to count. The counter works towards a fixed end reckoned from toldAt and calls
 * onReload when it gets there.
 */
import { useEffect, useEffectEvent } from 'react'
import { ActivityIndicator } from 'react-native'
import { ChevronRight } from '@/components/icons/icons'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { getFormattedTime, SECOND, useCountdown } from '@/core/utils/useCountdown'
import type { PayNowDetails } from '../data/records'
import { TrackingCard } from './TrackingCard'

type Props = PayNowDetails['subDetails'] & {
  /** Nobody has paid yet; otherwise a payment hangs. */
  isOpen: boolean
  /** The seconds that are left count from here. */
  toldAt: number
  onReload: () => void
  isCancelling: boolean
  cancelAndRetry: () => void
}

/** Looks out from under the payment's card: the time that is left, or a way to begin anew. */
export function PaymentStrip({
  label,
  ctaLabel,
  timerLabel,
  timerThresholdInSecond = 0,
  timerElapsedInSecond = 0,
  isOpen,
  toldAt,
  onReload,
  isCancelling,
  cancelAndRetry,
}: Props) {
  // What was left at toldAt, not what is left now: a threshold of 600 with 120 elapsed gives 480,
  // and Counter does the counting down. Both default to 0, so missing times give 0 and no counter.
  const secondsLeft = timerThresholdInSecond - timerElapsedInSecond
  return (
    <TrackingCard style={styles.strip}>
      <Text variant="text2" color="$grey8" flex={1}>
        {isOpen && '₹  '}
        {label || 'Payment will be made for all shipments'}
      </Text>
      {ctaLabel ? (
        <RetryLink text={ctaLabel} isCancelling={isCancelling} cancelAndRetry={cancelAndRetry} />
      ) : (
        secondsLeft > 0 && (
          <Counter label={timerLabel} seconds={secondsLeft} from={toldAt} onCounterEnds={onReload} />
        )
      )}
    </TrackingCard>
  )
}

type RetryLinkProps = Pick<Props, 'isCancelling' | 'cancelAndRetry'> & { text: string }

/**
 * While a cancel runs, the link is disabled so that a second press can't start another, and a
 * spinner takes the chevron's place.
 */
function RetryLink({ text, isCancelling, cancelAndRetry }: RetryLinkProps) {
  return (
    <AnimatedPressable
      role="button"
      hitSlop={10}
      disabled={isCancelling}
      style={styles.link}
      onPress={cancelAndRetry}
    >
      <Text variant="title8" color="$heartyRed">
        {text}
      </Text>
      {isCancelling ? (
        <ActivityIndicator size={18} color={color.heartyRed} />
      ) : (
        <ChevronRight size={18} color={color.heartyRed} />
      )}
    </AnimatedPressable>
  )
}

type CounterProps = { label?: string; seconds: number; from: number; onCounterEnds: () => void }

function Counter({ label = '', seconds, from, onCounterEnds }: CounterProps) {
  // The end is a point in time, so a later render doesn't push it back: 480 seconds end at from
  // plus 480 times SECOND, whenever this is drawn.
  const left = useCountdown(from + seconds * SECOND, SECOND, seconds)
  const isOver = left === 0
  // Lets the effect call the newest callback without depending on it. As a dependency, a new
  // function from the parent would run the effect again while the count stands at 0, and reload
  // once more.
  const end = useEffectEvent(onCounterEnds)
  useEffect(() => {
    if (isOver) end()
  }, [isOver])

  return (
    <Text variant="title8">
      {label} {getFormattedTime(left)}
    </Text>
  )
}

/**
 * The strip slides 8 under the card, and the extra 8 in paddingTop gives that back: 18 less the
 * hidden 8 leaves 10, the same as below the text.
 */
const styles = tokenStyles({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$2',
    marginTop: -8,
    paddingTop: 8 + 10,
    paddingBottom: 10,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
  link: { flexDirection: 'row', alignItems: 'center' },
})
