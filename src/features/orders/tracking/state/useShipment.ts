import { queryOptions, usePrefetchQuery, useQuery } from '@tanstack/react-query'
import { useCustomerKey } from '@/core/launch/customer'
import {
  fetchPromotionalBanner,
  fetchRefundDetails,
  fetchReviewDetails,
  fetchShipmentDetail,
} from '../data/trackingServices'

/** One record of the page. The service may have none to give. */
export const recordQuery = <Record>(key: unknown[], load: () => Promise<Record>) =>
  queryOptions({
    queryKey: ['orderTracking', ...key],
    queryFn: async () => ({ record: await load() }),
    gcTime: 0,
  })

/** Loads a record while the page is being drawn, and again when told to. The last one stays until the next has come. */
function useRecord<Record>(name: string, id: string, load: (id: string) => Promise<Record>) {
  const query = recordQuery([name, useCustomerKey(), id], () => load(id))
  usePrefetchQuery(query)
  const { data, dataUpdatedAt, isFetching, isError, refetch } = useQuery(query)
  return {
    record: data?.record,
    toldAt: dataUpdatedAt,
    isLoading: isFetching,
    hasFailed: isError,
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
