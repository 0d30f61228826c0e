import {
  fetchPromotionalBanner,
  fetchRefundDetails,
  fetchReviewDetails,
  fetchShipmentDetail,
} from '../data/trackingServices'
import { useRecord } from './useRecord'

/** The shipment, and when the service told of it: some of its times count from there. */
export const useShipmentDetails = (shipmentId: string) =>
  useRecord(async () => ({ detail: await fetchShipmentDetail(shipmentId), toldAt: Date.now() }))

export const useReviewDetails = (shipmentId: string) => useRecord(() => fetchReviewDetails(shipmentId))

export const useRefundDetails = (shipmentId: string) =>
  useRecord(() => fetchRefundDetails(shipmentId), shipmentId !== '')

export const usePromotionalBanner = (pathIdentifier: string) =>
  useRecord(() => fetchPromotionalBanner(pathIdentifier))
