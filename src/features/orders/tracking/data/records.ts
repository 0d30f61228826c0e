import type { Amount } from '@/shop/product/records'

type Words = { text?: string }

type DeliveryDetails = {
  shipmentType?: string
  /** Minutes until an express shipment arrives. */
  deliveryEta?: number
  shipmentTimings?: string
  isDelayed?: boolean
  deliveryOtp?: string
  shipmentStatusMessage?: Words
  shipmentTimingLabel?: { prefix?: Words; suffix?: Words }
  /** A picture of the way that it comes. */
  deliveryLabel?: string
  deliveryLabelTag?: string
  addressLabel?: string
  deliveryAddress?: string
  canShowDeliveryExecutiveDetails?: boolean
  deliveryExecutive?: DeliveryExecutive
  deliveryPartner?: string
  cnrData?: { title?: string; subTitle?: string; ctaLabel?: string }
}

export type DeliveryExecutive = {
  deName?: string
  phone?: string
  profileImage?: string
  riderMessage?: string
  riderMessageColor?: string
  instruction?: string
}

export type OrderStatusDetails = {
  orderStatus?: string
  orderCreatedAt?: string
  orderDeliveryAt?: string
  deliveryStatusMessage?: string
  deliveryDegradationStatus?: string
}

export type CreditMessage = {
  title?: string
  subtitle?: string
  asset?: string
  message?: { title?: string; subtitle?: string }
}

type CancellationTexts = {
  title?: string
  whyFeeTitle?: string
  policyNote?: string
  policyNoteConfirmCTA?: string
  whatsTheCancellationTitle?: string
  whatsTheCancellationMessage?: string
}

export type CancellationPolicyBanner = CancellationTexts & { policyInfo?: string; knowWhyCTA?: string }

export type PayNowDetails = {
  label?: string
  subLabel?: string
  ctaLabel?: string
  ctaUrl?: string
  assetUrl?: string
  paymentStatus?: string
  subDetails?: {
    label?: string
    ctaLabel?: string
    timerLabel?: string
    timerThresholdInSecond?: number
    timerElapsedInSecond?: number
  }
}

export type ShipmentItem = {
  productImage?: string
  productName?: string
  productWeight?: string
  productQuantity?: number
  price?: Amount
  promotionalProductText?: string
  displayWeight?: string
  displayWeightMessage?: string
}

export type MembershipWidget = {
  state?: string
  icon?: string
  displayText?: string
  displaySubText?: string
  logo?: string
  tag?: string
  ctaText?: string
}

type Asset = { url?: string }

export type ShipmentDetail = {
  parentOrderId?: string
  shipmentId?: string
  shipmentStatus?: string
  addressId?: string
  orderStatusDetails?: OrderStatusDetails
  deliveryDetails?: DeliveryDetails
  featureFlagCountdownTimer?: Record<string, boolean | undefined>
  appMessages?: {
    orderTracking?: {
      nudge?: { message?: string; leftIconUrl?: string; rightIconUrl?: string }
      ticketDetails?: { title?: string; message?: string; iconUrl?: string }
      banner?: CreditMessage
    }
  }
  cancellationTimer?: { orderCreatedAt?: string; timeLimit?: number; timeUnit?: string }
  cancellationPolicyDetails?: CancellationTexts & { cancellationMessage?: string }
  cancellationPolicyBanner?: CancellationPolicyBanner
  payNowDetails?: PayNowDetails
  shipmentItems?: ShipmentItem[]
  removedShipmentItems?: ShipmentItem[]
  isInvoiceDownloadAllowed?: boolean
  shipmentInvoice?: string
  milestoneWidget?: { bgLottie?: string; bgLottieAspectRatio?: number }
  orvantaWidgetV2?: { showWidget?: boolean; widget?: MembershipWidget }
  degradationInfoV2?: {
    messageLine?: { text?: string; icon?: string }[]
    assets?: { POST_ORDER_LOTTIE_SMALL?: Asset; POST_ORDER_LOTTIE_LARGE?: Asset; POST_ORDER_LOTTIE?: Asset }
  }
  smallShipmentAssetUrl?: string
  shipmentStatusAssetUrl?: string
  shipmentAssetUrl?: string
}

export type ReviewDetail = {
  shipment_id?: string
  nudge_title_v1?: string
  basic_info?: { nudge_icon?: string; rating_nudge_items_message_v2?: string }
  contact_us_enabled?: boolean
  contact_us_cta_label?: string
  call_customer_care_text_v1?: string
}

export type Banner = { appMedia?: string; appUrl?: string; integerId?: number; key?: string }

export type Survey = {
  isEligible?: boolean
  surveyMetaInfo?: {
    surveyId?: number | string
    question?: { id?: number | string }
    nudgeMetaInfo?: { asset?: string }
  }
}

export type TrackingParameters = {
  orderParentId?: string
  orderShipmentId?: string
  slotShipmentConfig?: boolean
  newHelpGuideConfig?: boolean
  isStoreFrontEnabled?: boolean
  refundConfigEnabled?: boolean
  cancellationConfigEnable?: boolean
  grossWeightExperimentEnable?: boolean
}
