/*
 * Lists the items of a shipment as tiles in a card whose head leads to the order's details, with
 * an invoice button where the shipment allows one. The items come from the shipment, while the
 * switches for removed items and gross weight come from the route. Both presses report a click
 * before they act.
 */
import { Alert, Linking, ScrollView, View } from 'react-native'
import { ChevronRight, Receipt } from '@/components/icons/icons'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { notify } from '@/core/reporting/notify'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import type { ShipmentDetail, TrackingParameters } from '../data/records'
import { handleClickEvent } from '../trackingEvents'
import { OrderSummaryItem } from './OrderSummaryItem'
import { TrackingCard } from './TrackingCard'

type Props = { shipment: ShipmentDetail; route: TrackingParameters }

/** What is in the shipment, and what was taken out of it. */
export function OrderSummary({ shipment, route }: Props) {
  // The defaults stand in for undefined, not for null: a null list would throw when it is spread
  // below.
  const {
    shipmentItems = [],
    removedShipmentItems = [],
    isInvoiceDownloadAllowed,
    shipmentInvoice,
  } = shipment
  const { refundConfigEnabled, grossWeightExperimentEnable, orderShipmentId = '' } = route
  const orderParentId = shipment.parentOrderId ?? ''
  // Unless the route turns refunds on, removed items are neither drawn nor counted.
  const removed = refundConfigEnabled ? removedShipmentItems : []
  // Removed items follow the others as flagged copies, so the shipment's own records stay as they
  // were. With 3 items and 1 removed there are 4 tiles, and the head reads 'Shipment 1 : 4 Items'.
  const items = [...shipmentItems, ...removed.map((item) => ({ ...item, isGrayOutItem: true }))]
  const tiles = items.map((shipmentItem, index) => (
    <OrderSummaryItem
      key={index}
      shipmentItem={shipmentItem}
      grossWeightExperimentEnable={grossWeightExperimentEnable}
      isFullWidth={items.length === 1}
    />
  ))

  function openOrder() {
    handleClickEvent({
      clickName: 'orderSummary',
      index: 0,
      context: JSON.stringify({ orderParentId }),
      sourceInfo: orderShipmentId,
    })
    NavigationModule.navigateToOrderDetail({
      orderParentId,
      orderShipmentId,
      isFromPayment: false,
      previousPageSource: 'shipment page',
    })
  }

  // The button depends on isInvoiceDownloadAllowed alone, so the link may still be missing when it
  // is pressed.
  function openInvoice() {
    handleClickEvent({
      clickName: 'orderInvoice',
      index: 0,
      context: JSON.stringify({ shipmentInvoice }),
      sourceInfo: orderShipmentId,
    })
    // A missing link is told to the customer in an alert. A link that the system fails to open
    // rejects instead, and that goes to notify.
    if (shipmentInvoice) Linking.openURL(shipmentInvoice).catch(notify)
    else Alert.alert('Download failed due to a technical issue. Please try again later')
  }

  // Two or more tiles scroll sideways. A single one is placed straight in the card, because a
  // horizontal scroller would size it by its content and not stretch it to the card's width. With
  // no items the head shows '0 Items' and no tile follows.
  return (
    <TrackingCard testID="orderSummaryCard" style={styles.card}>
      <AnimatedPressable
        role="button"
        pressedScale={0.99}
        hitSlop={5}
        style={styles.head}
        onPress={openOrder}
      >
        <Receipt />
        <View style={styles.words}>
          <Text variant="title8" color="$textPrimary">
            Your Order Summary
          </Text>
          <Text testID="orderTotalItem" variant="body2" color="$grey8">
            {`Shipment 1 : ${items.length} ${items.length === 1 ? 'Item' : 'Items'}`}
          </Text>
        </View>
        <ChevronRight size={18} color={color.grey8} />
      </AnimatedPressable>
      {items.length > 1 ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
          {tiles}
        </ScrollView>
      ) : (
        tiles
      )}
      {isInvoiceDownloadAllowed && (
        <AnimatedPressable role="button" hitSlop={5} style={styles.invoice} onPress={openInvoice}>
          <Text variant="title8" color="$heartyRed">
            Download Invoice
          </Text>
        </AnimatedPressable>
      )}
    </TrackingCard>
  )
}

const styles = tokenStyles({
  card: { gap: '$3' },
  head: { flexDirection: 'row', alignItems: 'center', gap: '$3' },
  words: { flex: 1 },
  tiles: { gap: '$3' },
  invoice: {
    alignItems: 'center',
    padding: '$3',
    borderWidth: 1,
    borderColor: '$grey7',
    borderRadius: '$12',
    backgroundColor: '$white',
  },
})
