import { host } from '@/core/host/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { objectToQueryString } from '@/core/requests/queryString'
import { fetchAccepted, requestResult, toResult } from '@/core/requests/requestResult'
import { isPlainObject } from '@/core/utils/isPlainObject'
import { saysAnything } from '@/core/utils/parsing'
import type { Banner, ReviewDetail, ShipmentDetail, Survey } from './records'
import type { RefundHistory } from './refunds'

export const EndPoints = {
  shipmentDetail: (shipmentId: string) => `/bff/api/v3/orders/shipments/${encodeURIComponent(shipmentId)}`,
  refundDetails: (shipmentId: string) =>
    `/bff/api/v1/orders/shipments/refund-history?${objectToQueryString({ shipmentId })}`,
  getReviewDetails: (shipmentId: string) =>
    `/reviews/v2/get?${objectToQueryString({ shipment_id: shipmentId })}`,
  cancelPaymentAndRetry: (parentOrderId: string) =>
    `/bff/api/v1/cancel-payment?${objectToQueryString({ parentOrderId })}`,
  promotionalBanners: (hub_id: unknown, customer_key: unknown, path_identifier: string) =>
    `/v2/page/pagebuilder?${objectToQueryString({ hub_id, customer_key, path_identifier })}`,
  npsDetails: (customerKey: unknown, ingress: string) =>
    `/api/v1/surveys/rnps/eligibility?${objectToQueryString({ customerKey, ingress })}`,
  submitNpsDetails: (surveyId: unknown, ingress: string) =>
    `/api/v1/surveys/${encodeURIComponent(String(surveyId))}?${objectToQueryString({ action: 'submit', ingress })}`,
  modifyShipmentConfig: (shipmentId: string) =>
    `/api/v1/orders/v2/${encodeURIComponent(shipmentId)}/action-items`,
}

/** Fails where the service has no such shipment. */
export async function fetchShipmentDetail(shipmentId: string): Promise<ShipmentDetail> {
  const path = EndPoints.shipmentDetail(shipmentId)
  const { data } = await fetchAccepted({ service: 'PostOrderBFF', path })
  if (!isPlainObject(data) || !saysAnything(data)) throw new Error(`No record of the shipment ${shipmentId}`)
  return data
}

export async function fetchReviewDetails(shipmentId: string): Promise<ReviewDetail | undefined> {
  const path = EndPoints.getReviewDetails(shipmentId)
  return (await fetchAccepted({ service: 'ReviewService', path })).data
}

export async function fetchRefundDetails(shipmentId: string): Promise<RefundHistory | undefined> {
  const path = EndPoints.refundDetails(shipmentId)
  const { data } = await fetchAccepted({ service: 'PostOrderBFF', path })
  return saysAnything(data) ? data : undefined
}

type PageBuilderAnswer = {
  data?: {
    widgets?: {
      androidEnabled?: boolean
      iosEnabled?: boolean
      status?: string
      widgetMappings?: Banner[]
    }[]
  }
}

/** The banners that are meant for the running app. */
export const transformModel = ({ data }: PageBuilderAnswer) => ({
  bannerList: (data?.widgets ?? [])
    .filter(({ androidEnabled, iosEnabled, status }) => {
      const isMeant = host.platform === 'android' ? androidEnabled : iosEnabled
      return isMeant === true && status?.toLowerCase() === 'active'
    })
    .flatMap(({ widgetMappings = [] }) => widgetMappings),
})

export async function fetchPromotionalBanner(pathIdentifier: string) {
  const { hubId, customerKey } = getPlatformValues().getAllValues()
  const path = EndPoints.promotionalBanners(hubId, customerKey, pathIdentifier)
  return transformModel(await fetchAccepted({ service: 'Duskward', path }))
}

export const fetchModifyShipmentConfig = (shipmentId: string) =>
  requestResult<{ data?: { modify_shipment_config?: { is_modify_shipment_shown?: boolean } } }>({
    service: 'Order',
    path: EndPoints.modifyShipmentConfig(shipmentId),
  })

/** The service may also refuse inside the record that it answers with. */
export async function cancelPaymentAndRetry(parentOrderId: string) {
  const path = EndPoints.cancelPaymentAndRetry(parentOrderId)
  const result = await requestResult<any>({ service: 'PostOrderBFF', method: 'POST', path })
  return result.status === 'success' && result.data.data ? toResult(result.data.data) : result
}

export async function fetchNpsDetails(ingress: string): Promise<Survey | undefined> {
  const path = EndPoints.npsDetails(getPlatformValues().getValue('customerKey'), ingress)
  return (await fetchAccepted({ service: 'NPS', method: 'POST', path })).data
}

export const submitNpsDetails = (surveyId: unknown, ingress: string, body: object) =>
  requestResult({
    service: 'NPS',
    method: 'POST',
    path: EndPoints.submitNpsDetails(surveyId, ingress),
    body,
  })
