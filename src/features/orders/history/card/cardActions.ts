import { NavigationModule } from '@/shop/navigation/NavigationModule'
import { openRating } from '../../hostScreens'
import { handleClickEvent, pageName } from '../historyEvents'
import type { HistoryShipment, HistoryShipmentItem } from '../records'

/** What the controls of an order's card do. All but the tap on the card itself are reported. */
export function cardActions(order: HistoryShipment, index: number) {
  const { shipmentId, orderId } = order

  const report = (clickName: string, clickType: 'button' | 'image' = 'button') =>
    handleClickEvent({
      clickName,
      clickType,
      index,
      context: JSON.stringify({ shipmentId, parentOrderId: orderId }),
      sourceInfo: shipmentId,
    })

  const navigateToOrderTracking = () =>
    NavigationModule.navigateTo({
      pageName: 'ORDER_TRACKING',
      context: {
        parentOrderId: orderId,
        shipmentId,
        paymentStatus: 'CREATED_WITH_SUCCESS',
        previousPageSource: pageName,
        previousPageSourceInfo: shipmentId,
      },
      iosParams:
        `type=order_status&shipment_id=${shipmentId}&order_id=${orderId}` +
        `&previousPageSource=${pageName}&previousPageSourceInfo=${shipmentId}`,
    })

  return {
    navigateToOrderTracking,

    track() {
      report('TrackOrder')
      navigateToOrderTracking()
    },

    repeat(onReorder?: (items?: HistoryShipmentItem[]) => void) {
      if (!onReorder) return
      report('Repeat')
      onReorder(order.shipmentItems)
    },

    rate() {
      report('Rate')
      openRating(shipmentId)
    },

    getHelp() {
      report('GetHelp')
      NavigationModule.navigateTo({
        pageName: 'HELP_ACTIVITY',
        context: { orderParentId: orderId, orderShipmentId: shipmentId, previousPage: pageName },
        iosParams: `type=help&shipmentId=${shipmentId}&orderId=${orderId}`,
      })
    },

    openProduct({ productId = '' }: HistoryShipmentItem) {
      report('GoToPDP', 'image')
      NavigationModule.navigateToPDP({
        productId,
        previousPageSource: 'listingpage',
        previousPageSourceInfo: -1,
      })
    },
  }
}
