import type { ShipmentDetail } from './records'

/** The pictures of how far a shipment is: a large one, and a small one for beside the banners. */
export function statusMedia(shipment: ShipmentDetail, isStoreFrontEnabled: boolean) {
  const { POST_ORDER_LOTTIE_SMALL, POST_ORDER_LOTTIE_LARGE, POST_ORDER_LOTTIE } =
    (isStoreFrontEnabled && shipment.degradationInfoV2?.assets) || {}
  return {
    small: POST_ORDER_LOTTIE_SMALL?.url || shipment.smallShipmentAssetUrl,
    large:
      POST_ORDER_LOTTIE_LARGE?.url ||
      POST_ORDER_LOTTIE?.url ||
      shipment.shipmentStatusAssetUrl ||
      shipment.shipmentAssetUrl,
  }
}
