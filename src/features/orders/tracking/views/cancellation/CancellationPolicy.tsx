/*
 * Shows the title and the text of the cancellation policy, with a link beneath that calls
 * showBottomSheetHandler to tell more. It keeps no state, and its texts come from the banner.
 */
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { MarkupText } from '@/components/text/MarkupText'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import type { CancellationPolicyBanner } from '../../data/records'
import { TrackingCard } from '../TrackingCard'

type Props = { cancellationPolicyBanner: CancellationPolicyBanner; showBottomSheetHandler: () => void }

export const CancellationPolicy = ({ cancellationPolicyBanner, showBottomSheetHandler }: Props) => (
  <TrackingCard testID="cancelPolicy" style={styles.card}>
    <Text testID="cancelPolicyTitle" variant="title8" color="$textPrimary">
      {cancellationPolicyBanner.title}
    </Text>
    <MarkupText markup={cancellationPolicyBanner.policyInfo} style={styles.info} looks={looks} />
    <AnimatedPressable role="button" pressedScale={0.99} hitSlop={5} onPress={showBottomSheetHandler}>
      <Text testID="cancelPolicyKnowWhy" variant="title10" color="$heartyRed">
        {cancellationPolicyBanner.knowWhyCTA}
      </Text>
    </AnimatedPressable>
  </TrackingCard>
)

/**
 * The look of the span parts in the policy's markup. It takes its colour straight from the
 * palette, as it doesn't go through tokenStyles, and stands outside the component so that each
 * render passes the same object.
 */
const looks = { span: { style: { fontSize: 12, lineHeight: 17, color: color.grey10 } } }

/**
 * The line height of 17 matches the one in looks; change both together, or spans and plain text
 * get lines of unequal height.
 */
const styles = tokenStyles({
  card: { gap: '$2' },
  info: { fontFamily: '$regular', fontSize: '$12', lineHeight: 17 },
})
