/*
 * Lists the refunds of a shipment, each as a card with a footer that unfolds to show the refund's
 * status. The data only flows down from refundData. The one piece of state is whether a footer is
 * open, and each footer holds its own, so refunds open and close independently. A press on the
 * toggle is reported before the footer changes.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Alert, ChevronDown, ChevronUp } from '@/components/icons/icons'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { cancelledItemCount, type Refund, type RefundHistory } from '../../data/refunds'
import { handleClickEvent } from '../../trackingEvents'
import { TrackingCard } from '../TrackingCard'
import { RefundStatus } from './RefundStatus'

/** What the customer gets back for the shipment, a card for each refund. */
export const RefundDetail = ({ refundData }: { refundData: RefundHistory }) => (
  <View>
    {refundData.refundDetails?.map((refund, index) => (
      <View key={refund.refundId ?? index}>
        <RefundDetailItem refundDetail={refund} />
        <RefundViewMoreBottomView refundDetails={refund} shipmentId={refundData.shipmentId} />
      </View>
    ))}
  </View>
)

function RefundDetailItem({ refundDetail }: { refundDetail: Refund }) {
  // Decides on the banner and its wording: 0 leaves it out, while 3 gives '3 Items from the order
  // were cancelled!'.
  const cancelled = cancelledItemCount(refundDetail)
  return (
    <TrackingCard style={styles.card}>
      {cancelled > 0 && (
        <View style={styles.banner}>
          <Alert size={18} color={color.heartyRed} />
          <Text variant="body1" flexShrink={1}>
            {cancelled} {cancelled > 1 ? 'Items' : 'Item'} from the order were cancelled!
          </Text>
        </View>
      )}
      <View style={styles.row}>
        <Text variant="title8">Refund details</Text>
        <Text variant="text2" color="$white" style={styles.pill}>
          {refundDetail.status}
        </Text>
      </View>
      <View style={styles.row}>
        <Text variant="body2" color="$grey1" flexShrink={1}>
          Refund Id : {refundDetail.refundId}
        </Text>
        <Text variant="title8" color="$smokeyGreyLight">
          ₹{refundDetail.totalRefundAmount}
        </Text>
      </View>
    </TrackingCard>
  )
}

/**
 * The shipment id belongs to the whole history rather than to a single refund, so it is passed
 * beside it.
 */
type FooterProps = { refundDetails: Refund; shipmentId?: string }

/** Hangs under the card and opens all there is to know about the refund. */
function RefundViewMoreBottomView({ refundDetails, shipmentId }: FooterProps) {
  // Bound to the key in the list above: with a refundId a footer stays open even if the refunds
  // change places, while one keyed by index goes with the position.
  const [isExpanded, setIsExpanded] = useState(false)

  // The event is named after what the press does, so it must read isExpanded as it was before the
  // flip: a closed footer reports 'view_more'. A missing or empty shipment id is sent as 'NA'.
  function onViewMoreClicked() {
    const { refundId, status } = refundDetails
    handleClickEvent({
      clickName: isExpanded ? 'view_less' : 'view_more',
      index: 0,
      context: JSON.stringify({ refundId, refundStatus: status }),
      sourceInfo: shipmentId || 'NA',
    })
    setIsExpanded(!isExpanded)
  }

  // Closed, the toggle stands beside the text; open, it moves below the status, to the end of what
  // was unfolded. RefundStatus is mounted only while the footer is open.
  return (
    <TrackingCard style={styles.footer}>
      <View style={styles.row}>
        <Text variant="text2" color="$smokeyGreyDark">
          Refund expected in 5-7 days
        </Text>
        {!isExpanded && <Toggle isExpanded={false} onPress={onViewMoreClicked} />}
      </View>
      {isExpanded && (
        <>
          <RefundStatus refundDetails={refundDetails} />
          <Toggle isExpanded onPress={onViewMoreClicked} />
        </>
      )}
    </TrackingCard>
  )
}

/**
 * Keeps no state of its own: the footer says which way it points and what a press does.
 */
function Toggle({ isExpanded, onPress }: { isExpanded: boolean; onPress: () => void }) {
  // The capital letter matters, as JSX takes a lower-case name for a built-in element and not for
  // a variable.
  const Chevron = isExpanded ? ChevronUp : ChevronDown
  return (
    <AnimatedPressable role="button" hitSlop={5} style={styles.toggle} onPress={onPress}>
      <Text variant="title8" color="$heartyRed">
        {isExpanded ? 'View less' : 'View more'}
      </Text>
      <Chevron size={16} color={color.heartyRed} />
    </AnimatedPressable>
  )
}

/**
 * The footer slides 10 under the card, whose zIndex keeps it on top though it is drawn first. Of
 * the footer's top padding of 22, the hidden 10 leave 12 in sight; change the margin and the
 * padding together. The pill has one colour for whatever status it shows.
 */
const styles = tokenStyles({
  card: { zIndex: 1, gap: '$2', boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$2',
    paddingBottom: '$2',
    borderBottomWidth: 1,
    borderBottomColor: '$grey5',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: '$3' },
  pill: {
    paddingHorizontal: '$2',
    paddingVertical: '$0',
    borderRadius: '$12',
    backgroundColor: '$leafGreen1',
  },
  footer: {
    marginTop: -10,
    paddingTop: 10 + 12,
    paddingBottom: '$3',
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
  toggle: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: '$0' },
})
