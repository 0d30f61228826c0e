import { useEffect, useEffectEvent, useState } from 'react'
import { useIsFocused } from '@react-navigation/native'
import { PreviousPageAndSourceModule } from '@/core/navigation/previousPage'
import { notify } from '@/core/reporting/notify'
import { EventType } from '@/framework/click-stream/clickStream'
import { ordersAnalytics as OrderHistoryAnalytics, positionOf } from '../ordersAnalytics'
import { type HistoryShipment, isDelivered, isOver, type OrderSection } from './records'

export const pageName = 'orderhistory'

/** Reports the page whenever it comes to the front with orders on it. While the list loads, the one before counts. */
export function usePageViewed(orderList: OrderSection[] | undefined, sourceType: string) {
  const isFocused = useIsFocused()
  const send = useEffectEvent(async () => {
    try {
      const [source, sourceInfo] = await PreviousPageAndSourceModule.getPreviousSourceAndSourceInfo()
      OrderHistoryAnalytics(EventType.PAGE_VIEWED, {
        pageName,
        sourceType,
        source,
        sourceInfo: sourceInfo || 'bottomnav',
      })
    } catch (error) {
      notify(error)
    }
  })

  const [sectionCount, setSectionCount] = useState(0)
  if (orderList && orderList.length !== sectionCount) setSectionCount(orderList.length)
  useEffect(() => {
    if (isFocused && sectionCount > 0) void send()
  }, [isFocused, sectionCount])
}

type Click = {
  clickName: string
  clickType: 'button' | 'image'
  index?: number
  context?: string
  sourceInfo?: string
}

export function handleClickEvent({ index, sourceInfo, ...click }: Click) {
  OrderHistoryAnalytics(EventType.CLICKED, {
    ...click,
    // Named even when there is none: what led to the page must not stand in for it.
    sourceInfo,
    primaryIndex: positionOf(index),
    source: 'listing',
    sourceType: 'click',
    pageName,
  })
}

export function sendCardSeen(order: HistoryShipment, index: number) {
  const { shipmentId, orderId, shipmentStatus, shipmentDisplayStatus, isEBO } = order
  if (!shipmentId) return
  OrderHistoryAnalytics(EventType.WIDGET_VIEWED_EVENT_TYPE, {
    primaryIndex: positionOf(index),
    parentOrderId: orderId,
    context: JSON.stringify({
      isHelpCtaShown: !isEBO,
      isRepeatCtaShown: !isEBO && isOver(order),
      isRateCtaShown: !isEBO && isDelivered(order),
      isTrackCtaShown: !isEBO && !isOver(order),
      orderStatus: shipmentStatus,
      shipmentDisplayStatus,
      orderId,
      shipmentId,
    }),
    source: 'orderdetailscard',
    sourceType: 'impression',
    sourceInfo: shipmentId,
    cName: 'orderdetailscard',
    pageName,
  })
}
