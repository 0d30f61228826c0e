/*
 * Builds the analytics events of the tracking page: page views, clicks, and rows, cards and
 * banners seen. Clicks pass through handleClickEvent and impressions through sendSeen, which add
 * the page name and source type that their kind shares. The senders above them shape the details,
 * mostly as a JSON string in context. A pressed banner carries the whole shipment, so some of its
 * fields are taken out first.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { type ClickStreamRecord, EventType } from '@/framework/click-stream/clickStream'
import { ordersAnalytics as OrderTrackingAnalytics, positionOf } from '../ordersAnalytics'
import type { Banner, ShipmentDetail } from './data/records'

const pageName = 'order_tracking'

/**
 * Keys must be in lower case, since the source is lowered before the lookup: 'HomePage' finds
 * 'nudgeCard', and a source not listed here is sent as 'unknown'.
 */
const origins: Record<string, string | undefined> = { homepage: 'nudgeCard', orderhistory: 'orderCard' }

/** Reports the page whenever it comes to the front with an order on it. */
export function usePageViewed(shipment?: ShipmentDetail) {
  const isFocused = useIsFocused()
  // Reads the shipment as it is when the event goes out, without making it a dependency of the
  // effect below.
  const send = useEffectEvent(() => {
    const source = getPlatformValues().getValue('previousPageSource')
    OrderTrackingAnalytics(EventType.PAGE_VIEWED, {
      pageName,
      pageInfo: shipment?.shipmentId,
      sourceType: 'previouspage',
      context: JSON.stringify({
        degradationmessage: shipment?.degradationInfoV2,
        orderstatus: shipment?.shipmentStatus,
      }),
      source,
      sourceInfo: origins[source?.toLowerCase() ?? ''] ?? 'unknown',
    })
  })

  // The effect hangs on the id, not on the shipment object. A reload that brings a new status for
  // the same order sends nothing, while losing and regaining focus sends the view again.
  const parentOrderId = shipment?.parentOrderId
  useEffect(() => {
    if (isFocused && parentOrderId) send()
  }, [isFocused, parentOrderId])
}

type Click = ClickStreamRecord & { clickName: string; index?: number; source?: string; sourceInfo?: string }

/**
 * An absent or empty source falls back to the page name. The fixed fields come after the spread,
 * so a caller cannot override pageName or sourceType.
 */
export const handleClickEvent = ({ index, source, ...click }: Click) =>
  OrderTrackingAnalytics(EventType.CLICKED, {
    ...click,
    primaryIndex: positionOf(index),
    pageName,
    source: source || pageName,
    sourceType: 'click',
  })

/**
 * Here too the shared fields come last and win over those passed in.
 */
const sendSeen = (fields: ClickStreamRecord) =>
  OrderTrackingAnalytics(EventType.WIDGET_VIEWED_EVENT_TYPE, {
    ...fields,
    source: pageName,
    sourceType: 'impression',
    pageName,
  })

/** Reports a row that the customer has seen, with what it knew. Not every row is about the shipment itself. */
export function sendRowSeen(key: string, index: number, data: Record<string, any> = {}) {
  // Rows bring different data, hence the optional chaining throughout. JSON.stringify leaves out
  // keys whose value is undefined, so a row without refundDetails simply sends no refundId.
  const { deliveryDetails, orvantaWidgetV2, payNowDetails, refundDetails, shipmentId } = data
  sendSeen({
    primaryIndex: positionOf(index),
    verticalPosition: index,
    shipmentId,
    sourceInfo: shipmentId,
    cName: key,
    context: JSON.stringify({
      orderState: data.shipmentStatus,
      etaDetails1: deliveryDetails?.deliveryLabelTag,
      addressId: data.addressId,
      addressLabel: deliveryDetails?.addressLabel,
      deDetailsCard: deliveryDetails?.canShowDeliveryExecutiveDetails,
      orvantaDisplayText: orvantaWidgetV2?.widget?.displayText,
      orvantaDisplaySubText: orvantaWidgetV2?.widget?.displaySubText,
      orvantaCTAText: orvantaWidgetV2?.widget?.ctaText,
      paymentDisplayText: payNowDetails?.label,
      paymentDisplaySubText: payNowDetails?.subLabel,
      paymentCTAText: payNowDetails?.ctaLabel,
      refundId: refundDetails?.refundId,
      refundStatus: refundDetails?.status,
      ETA_shown: refundDetails?.refundETA,
      orderId: data.parentOrderId,
      shipmentId,
      promotionalBanner: data.BannerList ?? 0,
    }),
  })
}

/** The courier's card, when it comes into being. */
export function sendCourierSeen(
  { deliveryDetails = {}, shipmentId }: ShipmentDetail,
  callButtonFlag: boolean | string | undefined,
) {
  const { deliveryPartner, deliveryExecutive } = deliveryDetails
  sendSeen({
    shipmentId,
    sourceInfo: shipmentId,
    cName: 'deDetailsCard',
    context: JSON.stringify({
      addressCardLinkFlag: '',
      callButtonFlag,
      deId: deliveryPartner,
      text1: deliveryExecutive?.riderMessage,
      text2: deliveryExecutive?.instruction,
    }),
  })
}

/**
 * Shared by the seen and the pressed event, so that both name the banner and its shipment alike.
 */
const bannerFields = (banner: Banner, { shipmentId, shipmentStatus }: ShipmentDetail) => ({
  shipmentId,
  pageInfo: shipmentId,
  orderStatus: shipmentStatus,
  banner_id: banner.integerId,
})

export function sendBannerSeen(banner: Banner, index: number, shipment: ShipmentDetail) {
  const position = positionOf(index)
  sendSeen({
    ...bannerFields(banner, shipment),
    sourceInfo: shipment.shipmentId,
    context: `merch_banner_${position}_viewed`,
    primaryIndex: position,
    banner_position: index,
    cName: banner.key,
  })
}

/** A shipment as events may carry it: without the code for the courier, the address and the courier's phone. */
function withoutSecrets({ deliveryDetails, ...shipment }: ShipmentDetail) {
  // Named fields are dropped and the rest is copied, so a new sensitive field in deliveryDetails
  // would go out with the event until it is named here too. The caller's shipment is not changed.
  const {
    deliveryOtp: _code,
    deliveryAddress: _address,
    deliveryExecutive,
    ...delivery
  } = deliveryDetails ?? {}
  const { phone: _phone, ...courier } = deliveryExecutive ?? {}
  // Both nested objects exist in the result even when the shipment had neither.
  return { ...shipment, deliveryDetails: { ...delivery, deliveryExecutive: courier } }
}

export function sendBannerPressed(widget: Banner, index: number, shipment: ShipmentDetail) {
  // These props are serialised whole into the event's context, so the shipment has to be stripped
  // before it is put in.
  const props = { widget, isClickEnabled: true, index, shipmentDetail: withoutSecrets(shipment) }
  handleClickEvent({
    ...bannerFields(widget, shipment),
    clickName: 'promotinalBannerClicked',
    index,
    sourceInfo: widget.appUrl,
    context: JSON.stringify({ props }),
    orderId: shipment.parentOrderId,
    banner_position: positionOf(index),
  })
}
