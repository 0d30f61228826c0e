/*
 * Gathers the records of one shipment page, the survey and the payment cancellation into a single
 * object for the view. The shipment decides whether a survey may be asked, and reloadData
 * refreshes the lot, also when the customer returns to the page.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { NativeEventListener } from '@/core/host/events'
import { useOnReturn } from '@/core/screens/HostScreen'
import { statusOf } from '../data/deliveryTimer'
import { useCancelPayment } from './useCancelPayment'
import { useNpsDetails } from './useNpsDetails'
import { usePromotionalBanner, useRefundDetails, useReviewDetails, useShipmentDetails } from './useShipment'

const surveyless = ['dispatched', 'delivered', 'cancelled', 'rejected']

/** All that the page knows of one shipment. Each record loads and fails alone. */
export function useTracking(shipmentId: string) {
  const shipment = useShipmentDetails(shipmentId)
  const review = useReviewDetails(shipmentId)
  const refunds = useRefundDetails(shipmentId)
  const banners = usePromotionalBanner('Orderpage')
  const payment = useCancelPayment(shipment.reload)
  const [isNudgeClosed, setIsNudgeClosed] = useState(false)

  // After a failed load the old record may still be held, so it is hidden here.
  const detail = shipment.hasFailed ? undefined : shipment.record
  // With no shipment known yet the survey may be asked for, so its request need not wait.
  const mayAsk = !detail || !surveyless.includes(statusOf(detail))
  const { survey, refetchNpsDetails, closeNpsDetail } = useNpsDetails(mayAsk)

  function reloadData() {
    for (const { reload } of [banners, refunds, review, shipment]) reload()
    refetchNpsDetails()
    setIsNudgeClosed(false)
  }

  const hasReturned = useOnReturn(reloadData)
  // Lets the listener below, set up once, reach the latest refetch.
  const surveyDone = useEffectEvent((isDone: unknown) => {
    if (isDone) refetchNpsDetails()
  })
  useEffect(() => NativeEventListener.bottomSheetInetractionDone((isDone) => surveyDone(isDone)), [])

  return {
    shipment: detail,
    toldAt: shipment.toldAt,
    isLoading: shipment.isLoading,
    review: review.record,
    refunds: refunds.record,
    bannerList: banners.record?.bannerList ?? [],
    survey: survey?.isEligible && mayAsk && !isNudgeClosed && !shipment.isLoading ? survey : undefined,
    hasReturned,
    reloadShipment: shipment.reload,
    payment,
    reloadData,

    onClosePressNpsNudge() {
      // Hides the nudge before the service has answered. It stays hidden until reloadData resets
      // the flag.
      setIsNudgeClosed(true)
      void closeNpsDetail()
    },
  }
}
