/**
 * What the listing services answer with. Any field may be missing; cards draw what is there.
 * Prices come as numbers or as numeric texts.
 */
export type Amount = number | string

export type ListingItem = {
  /** One of `ProductListType`; it decides which card draws the row. */
  type?: string
  products?: ListingVariant[]
  id?: string | number
  merchandiseName?: string
  uspDescription?: string
  groupImg?: string
  rmDetails?: RMDetails
}

export type Delivery = {
  /** One of `ProductDeliveryType`. */
  deliveryType?: string
  /** May hold markup. */
  nextAvailableBy?: string
  expressType?: string
  icon?: string
}

export type ListingVariant = Delivery & {
  variantId?: string
  merchandiseName?: string
  productDescriptors?: { uspDescription?: string }
  media?: { images?: string[]; thumbnail?: string; prImage?: string }
  weightAndPieces?: WeightAndPieces
  basePrice?: Amount
  discountedPrice?: Amount
  discountPercentage?: Amount
  pricingId?: string
  /** The service asks for the price block that `pricingMessagingData` describes. */
  pricingMessaging?: boolean
  pricingMessagingData?: PricingMessagingData
  hasAddOns?: boolean
  primaryTag?: { imageUrl?: string }
  /** The price for members; without it the product has none. */
  orvantaProductDetails?: { effectivePrice?: Amount; cashbackAmount?: Amount }
}

export type WeightAndPieces = {
  netWeight?: Amount
  unit?: string
  uom?: string
  displayWeight?: { value?: string }
  pieces?: Amount
  serves?: Amount
}

export type PricingMessagingData = {
  label?: string
  labelColor?: string
  subText?: string
  subTextColor?: string
  price?: Amount
  priceColor?: string
  priceBackgroundColor?: string
  comparisonEnabled?: boolean
  regularPrice?: Amount
  priceDiscount?: Amount
  priceDiscountColor?: string
  mrp?: Amount
  regularPriceDiscount?: Amount
}

/** A raw material: a fish that is sold by the cut. */
export type RMDetails = Delivery & {
  productId?: string
  merchandiseName?: string
  shortDescription?: string
  alias?: string | string[]
  media?: { fgMedia?: RMPicture[] }
  vlpMedia?: { bgMedia?: MastheadMedia[]; fgMedia?: MastheadMedia[] }
  variations?: RMVariation[]
  availableVariations?: { infoText?: string; options?: Amount }
  pricingInfo?: {
    infoText?: string
    price?: Amount
    unit?: string
    /** The price while prices are dynamic, with its unit. */
    spPerGrossKgText?: string
  }
  primaryTag?: { name?: string; imageUrl?: string }
  archetype?: string
  contentDescription?: string
  cookingTimeText?: string
  similarRMs?: { title?: string; products?: ListingItem[] }
  pricePerGrossWeight?: {
    infoText?: string
    price?: Amount
    /** The price while prices are dynamic. */
    spPerGrossKg?: Amount
    uom?: string
    unit?: string
  }
  inwardText?: string
}

type RMPicture = { url?: string; displayOrder?: number }
export type MastheadMedia = { url?: string; type?: string; color?: string }
export type RMVariation = { name?: string; value?: string; deliveryType?: string }

/** Products that go with another one, and in which way they do. */
export type VariantAssociation = {
  primaryVariant?: { id?: string | number }
  associationType?: { identifier?: string | number }
  associatedVariant?: AssociatedVariantGroup[]
}

export type AssociatedVariantGroup = { products?: ListingVariant[]; pricingId?: string }
