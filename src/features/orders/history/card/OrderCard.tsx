/*
 * Draws one shipment as a card: head and items in a pressable area that leads to tracking, then
 * the delivery slot, the buttons and the help link. What a press does comes from cardActions,
 * while the checks in records decide which parts appear. An order with isEBO set gets a reduced
 * card, which keeps the head, the items and the slot but loses the press on the card, the buttons
 * and the help link.
 */
import { View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Calendar } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { type HistoryShipment, type HistoryShipmentItem, isDelivered, isOver, ShipmentType } from '../records'
import { cardActions } from './cardActions'
import { OrderHead } from './OrderHead'
import { OrderItems } from './OrderItems'

type Props = {
  order: HistoryShipment
  /** The card's place in its section. */
  index: number
  /**
   * Optional: a card without it still draws, and hands undefined on to the repeat action.
   */
  onReorder?: (items?: HistoryShipmentItem[]) => void
}

/** One shipment: what was ordered, where it stands, and what the customer can do now. */
export function OrderCard({ order, index, onReorder }: Props) {
  // Made anew at each draw, so the handlers fit the present order even when the list reuses this
  // card for another row.
  const actions = cardActions(order, index)
  const isReduced = Boolean(order.isEBO)

  // The first button repeats the order once isOver holds and tracks it until then. Alone it takes
  // half the row; when isDelivered adds the rating button, the two share the row evenly. The
  // repeat action is wrapped in a function so that it receives onReorder and not the press event.
  return (
    <View testID="orderStatusCard" style={styles.card}>
      <AnimatedPressable disabled={isReduced} onPress={actions.navigateToOrderTracking}>
        <OrderHead order={order} />
        <OrderItems
          items={order.shipmentItems}
          isLastRuled={!isReduced}
          onPicturePress={actions.openProduct}
        />
      </AnimatedPressable>
      {!isOver(order) && <SlotLine order={order} />}
      {!isReduced && (
        <>
          <View style={styles.buttons}>
            <Button
              testID="orderTrackingButton"
              size="small"
              text={isOver(order) ? 'Repeat' : 'Track order'}
              onPress={isOver(order) ? () => actions.repeat(onReorder) : actions.track}
              style={isDelivered(order) ? styles.sharing : styles.half}
            />
            {isDelivered(order) && (
              <Button
                testID="orderRatingButton"
                size="small"
                hierarchy="secondary"
                text="Rate Order"
                onPress={actions.rate}
                style={styles.sharing}
              />
            )}
          </View>
          <AnimatedPressable testID="getHelp" role="button" hitSlop={5} onPress={actions.getHelp}>
            <Text variant="text2" color="$grey1">
              Facing issues?{' '}
              <Text variant="title10" color="$heartyRed">
                Get help
              </Text>
            </Text>
          </AnimatedPressable>
        </>
      )}
    </View>
  )
}

/** When a shipment that is under way arrives. */
function SlotLine({ order: { shipmentType, expressDeliveryIcon, shipmentSlotLabel } }: Pick<Props, 'order'>) {
  // Both express types show the icon that came with the order, the super one 21 wide and the other
  // 14, at the same height. Any other type gets the calendar.
  const isSuper = shipmentType === ShipmentType.SUPER_EXPRESS
  return (
    <View style={styles.slot}>
      {isSuper || shipmentType === ShipmentType.EXPRESS ? (
        <Picture
          source={expressDeliveryIcon}
          contentFit="contain"
          style={{ width: isSuper ? 21 : 14, height: 14 }}
        />
      ) : (
        <Calendar size={18} />
      )}
      <Text testID="orderTimeLabel" variant="text2" flexShrink={1}>
        {shipmentSlotLabel}
      </Text>
    </View>
  )
}

/**
 * The card has no margin at its top: the space above it comes from the title or the card before.
 */
const styles = tokenStyles({
  card: {
    marginHorizontal: '$4',
    marginBottom: '$4',
    padding: '$4',
    gap: '$3',
    borderWidth: 1,
    borderColor: '$grey4',
    borderRadius: '$12',
    backgroundColor: '$white',
  },
  slot: { flexDirection: 'row', alignItems: 'center', gap: '$2' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', gap: '$3' },
  sharing: { flex: 1 },
  half: { width: '50%' },
})
