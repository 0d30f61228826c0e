import type { Amount } from './records'

/** What kind of line it is. The service mixes the cases. */
export const ProductType = {
  DIGITAL: 'digital',
  PRODUCT: 'PRODUCT',
  SAMPLING: 'SAMPLING',
  COMPLEMENTARY: 'COMPLEMENTARY',
  LIQUIDATION: 'liquidation',
} as const

/** How the cart's lines are delivered, or why they can't be. Listings have words of their own. */
export const ProductDeliveryType = {
  EXPRESS: 'EXPRESS',
  SCHEDULED: 'SCHEDULED',
  OOS: 'OOS',
  ALL_SLOTS_FULL: 'All_SLOTS_FULL',
  MCV_ERROR: 'MCV_ERROR',
  SUPER_EXPRESS: 'SUPER_EXPRESS',
} as const

export type WeightDetails = { value?: Amount; unit?: string; uom?: string }

/** A line of the cart, or a product that is offered beside it. Any field may be missing. */
export type Product = {
  productId?: string
  productName?: string
  image?: string
  quantity?: Amount
  /** How many of it the whole cart holds, on all its lines. */
  totalQuantity?: number
  /** How many can be ordered. */
  surplusAvailable?: Amount
  basePrice?: Amount
  /** What a line of the cart costs; `priceWithDiscount` is its price before that. */
  finalPrice?: Amount
  priceWithDiscount?: Amount
  /** What a product beside the cart costs. */
  finalDiscountedPrice?: Amount
  finalDiscountedPercentage?: Amount
  /** One of `ProductDeliveryType`. */
  deliveryType?: string
  /** One of `ProductType`. */
  productType?: string
  productClass?: string
  shipmentId?: number | string
  weightAndPieceDetails?: WeightDetails
  displayWeight?: WeightDetails
  pieces?: Amount
  serves?: Amount
  expressType?: string
  nextAvailableBy?: string
  deliveryIcon?: string
  /** The customer can't change it. */
  locked?: boolean
  isFreeProduct?: boolean
  nudgeMessage?: string
  statusLabel?: string
  guidanceMessage?: string
  cta?: { action?: string; text?: string }
  isComboChild?: boolean
  comboPopUpMessages?: { title?: string; description?: string; alertMessage?: string }
  priceMessaging?: unknown
  themeColor?: string
  tagImageUrl?: string
  tagSuffixIcon?: string
  orvantaPrice?: Amount
  orvantaBenefit?: Amount
  isOrvantaAdded?: boolean
  subprogramName?: string
  benefitsMessage?: string
  addon?: Product[]
}
