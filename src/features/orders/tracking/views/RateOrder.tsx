/*
 * Shows a card that asks for a rating and, where reviewData allows it, a second row that leads to
 * help. The texts, apart from the word on the rating button, come from reviewData, as does the
 * shipment id that goes with both click events and both screens. The order id serves the help
 * screen alone.
 */
import { View } from 'react-native'
import { ChevronRight } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import { openRating } from '../../hostScreens'
import type { ReviewDetail } from '../data/records'
import { handleClickEvent } from '../trackingEvents'
import { TrackingCard } from './TrackingCard'

type Props = { reviewData: ReviewDetail; orderId?: string }

/** Asks how a delivered order was, and who to turn to when it was not good. */
export function RateOrder({ reviewData, orderId }: Props) {
  // A missing shipment id becomes an empty string, which contactUs treats as absent. basic_info
  // can be missing too, hence the optional reads further down.
  const { shipment_id: shipmentId = '', basic_info: about } = reviewData

  // Reports the tap, then hands the shipment to the rating screen.
  function navigateToRate() {
    handleClickEvent({ clickName: 'rateExperience', index: 0, sourceInfo: shipmentId })
    openRating(shipmentId)
  }

  // Help is opened for an order and a shipment together. When either id is missing it returns
  // before the report, so a tap that leads nowhere is not counted.
  function contactUs() {
    if (!orderId || !shipmentId) return
    handleClickEvent({ clickName: 'rateContactUs', index: 0, sourceInfo: shipmentId })
    NavigationModule.navigateToHelp({ orderParentId: orderId, orderShipmentId: shipmentId })
  }

  // The contact row needs contact_us_enabled to be exactly true; undefined or the string 'true'
  // leaves it out. The rating message is cut to one line, and the picture goes when there is no
  // nudge_icon.
  return (
    <TrackingCard>
      <View style={styles.row}>
        {!!about?.nudge_icon && <Picture source={about.nudge_icon} style={styles.picture} />}
        <View style={styles.words}>
          <Text variant="title8">{reviewData.nudge_title_v1}</Text>
          <Text variant="text2" color="$grey1" numberOfLines={1}>
            {about?.rating_nudge_items_message_v2}
          </Text>
        </View>
        <AnimatedPressable role="button" hitSlop={10} onPress={navigateToRate}>
          <Text variant="title8" color="$heartyRed">
            Rate
          </Text>
        </AnimatedPressable>
      </View>
      {reviewData.contact_us_enabled === true && (
        <View style={[styles.row, styles.contact]}>
          <Text variant="title9" color="$smokeyGreyDark" style={styles.words}>
            {reviewData.call_customer_care_text_v1}
          </Text>
          <AnimatedPressable role="button" hitSlop={10} style={styles.link} onPress={contactUs}>
            <Text variant="title10" color="$heartyRed">
              {reviewData.contact_us_cta_label}
            </Text>
            <ChevronRight size={14} color={color.heartyRed} />
          </AnimatedPressable>
        </View>
      )}
    </TrackingCard>
  )
}

/**
 * The words take the free width in both rows, which pushes the action to the right edge. The
 * contact style is laid over the row style and adds the dividing line above it.
 */
const styles = tokenStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: '$3' },
  picture: { width: 54, height: 54, borderRadius: '$8' },
  words: { flex: 1 },
  contact: { marginTop: '$3', paddingTop: '$3', borderTopWidth: 1, borderTopColor: '$grey6' },
  link: { flexDirection: 'row', alignItems: 'center' },
})
