import { useState } from 'react'
import { useLatest } from '@/core/requests/useLatest'
import {
  fetchPromotionalBanner,
  fetchRefundDetails,
  fetchReviewDetails,
  fetchShipmentDetail,
} from '../data/trackingServices'

/** Loads one record of the page, and again when told to. What came before stays until the next has come. */
function useRecord<Record>(load: () => Promise<Record>, isWanted = true) {
  const [request, setRequest] = useState({})
  const { result, isLoading, hasFailed } = useLatest(isWanted ? request : undefined, load)
  return { record: result, isLoading, hasFailed, reload: () => setRequest({}) }
}

/** The shipment, and when the service told of it: some of its times count from there. */
export const useShipmentDetails = (shipmentId: string) =>
  useRecord(async () => ({ detail: await fetchShipmentDetail(shipmentId), toldAt: Date.now() }))

export const useReviewDetails = (shipmentId: string) => useRecord(() => fetchReviewDetails(shipmentId))

export const useRefundDetails = (shipmentId: string) =>
  useRecord(() => fetchRefundDetails(shipmentId), shipmentId !== '')

export const usePromotionalBanner = (pathIdentifier: string) =>
  useRecord(() => fetchPromotionalBanner(pathIdentifier))
