/*
 * Binds the page's four services to cached queries, keyed by record name and id, and gives them
 * one common shape. A reload of one leaves the others alone.
 */
import { usePageQuery } from '@/core/requests/usePageQuery'
import {
  fetchPromotionalBanner,
  fetchRefundDetails,
  fetchReviewDetails,
  fetchShipmentDetail,
} from '../data/trackingServices'

/** One record of the page. The last one stays until the next has come, and the service may have none to give. */
function useRecord<Record>(name: string, id: string, load: (id: string) => Promise<Record>) {
  const { data, dataUpdatedAt, isFetching, isError, refetch } = usePageQuery({
    queryKey: [name, id],
    // The wrapper keeps the query's data an object even when the loader resolves to undefined, as
    // the refunds loader does for an empty id.
    queryFn: async () => ({ record: await load(id) }),
  })
  return {
    record: data?.record,
    toldAt: dataUpdatedAt,
    isLoading: isFetching,
    hasFailed: isError,
    // Drops the promise, so callers learn the outcome from the flags.
    reload: () => void refetch(),
  }
}

export const useShipmentDetails = (shipmentId: string) =>
  useRecord('shipment', shipmentId, fetchShipmentDetail)

export const useReviewDetails = (shipmentId: string) => useRecord('review', shipmentId, fetchReviewDetails)

export const useRefundDetails = (shipmentId: string) =>
  useRecord('refunds', shipmentId, async (id) => (id ? fetchRefundDetails(id) : undefined))

export const usePromotionalBanner = (pathIdentifier: string) =>
  useRecord('banners', pathIdentifier, fetchPromotionalBanner)
