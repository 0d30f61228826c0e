/*
 * Draws the top of an order card in two columns: the shipment and its date on the left, the status
 * and the total on the right. A refund notice follows below both when one was issued. The labels
 * are shown as the order carries them, and StatusMark picks the sign beside the status. Nothing
 * here handles presses; that is up to the card around it.
 */
import { View } from 'react-native'
import { CheckCircle, ChevronRight, Close } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { withPaise } from '@/shop/price/rupees'
import { type HistoryShipment, isDelivered, isRejected } from '../records'

/** Which order it is, how far it has come, and what it cost. */
export function OrderHead({ order }: { order: HistoryShipment }) {
  // With isEBO set, the chevron gives way to a line of icon and title, which is left out unless
  // both are there.
  const { isEBO, eboIcon, eboTitle } = order
  // The right column takes at most half the width and the left one may shrink, so a long status or
  // shipment id cannot push the other out. The refund notice depends on isRefundIssued alone,
  // whatever the status says.
  return (
    <>
      <View style={styles.head}>
        <View style={styles.about}>
          <View style={styles.row}>
            <Text testID="orderShipmentID" variant="title8" flexShrink={1}>
              Shipment ID: {order.shipmentId}
            </Text>
            {!isEBO && <ChevronRight size={14} color={color.grey2} />}
          </View>
          <Text testID="orderStatusTime" variant="text2" color="$grey1">
            {order.createdAtLabel}
          </Text>
          {isEBO && eboIcon && eboTitle && (
            <View style={styles.row}>
              <Picture source={eboIcon} contentFit="contain" style={styles.eboIcon} />
              <Text variant="text2">{eboTitle}</Text>
            </View>
          )}
        </View>
        <View style={styles.standing}>
          <View style={styles.row}>
            <StatusMark order={order} />
            <Text testID="orderStatus" variant="text2" color="$grey1" flexShrink={1}>
              {order.shipmentDisplayStatus}
            </Text>
          </View>
          <Text testID="orderTotalPrice" variant="title8">
            ₹{withPaise(order.grandTotal)}
          </Text>
        </View>
      </View>
      {order.isRefundIssued && (
        <View style={styles.refund}>
          <CheckCircle size={14} color={color.grey1} />
          <Text testID="orderRefusedMessage" variant="text2" flexShrink={1}>
            {order.refundIssuedMessage}
          </Text>
        </View>
      )}
    </>
  )
}

/**
 * Shows one of three signs: a green check, a red disc with a cross, or a red ring with a dot. The
 * ring is the fallback, so a status that neither check knows still gets a sign.
 */
function StatusMark({ order }: { order: HistoryShipment }) {
  // Comes first, so an order that passed both checks would show as delivered.
  if (isDelivered(order)) return <CheckCircle size={14} color={color.leafGreen1} />
  return isRejected(order) ? (
    <View style={[styles.mark, styles.filled]}>
      <Close size={8} color={color.white} />
    </View>
  ) : (
    <View style={styles.mark}>
      <View style={styles.dot} />
    </View>
  )
}

/**
 * The mark's radius of 6 is half its side, which makes it a circle. Its border leaves 10 inside,
 * so the centred dot of 6 has 2 around it.
 */
const styles = tokenStyles({
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: '$3', marginBottom: '$3' },
  about: { flexShrink: 1, gap: '$1' },
  standing: { maxWidth: '50%', alignItems: 'flex-end', gap: '$1' },
  row: { flexDirection: 'row', alignItems: 'center', gap: '$1' },
  eboIcon: { width: 13, height: 13 },
  refund: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$2',
    marginBottom: '$3',
    padding: '$2',
    borderWidth: 1,
    borderColor: '$leafGreen2',
    borderRadius: '$8',
    backgroundColor: '$leafGreen4',
  },
  mark: {
    width: 12,
    height: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '$heartyRed',
    borderRadius: 6,
  },
  filled: { backgroundColor: '$heartyRed' },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '$heartyRed' },
})
