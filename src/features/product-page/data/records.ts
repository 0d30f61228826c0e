import type { TreePlace } from '@/shop/journeys/attribution'
import type { OrvantaDetails } from '@/shop/membership/types'
import type { WeightDescription } from '@/shop/product/PdpActions'
import type { Amount, Delivery } from '@/shop/product/records'

/** What the product-details service answers with. Any field may be missing. */
export type PdpDetailsResponse = { data?: { widgets: PdpWidget[]; orvantaDetails?: OrvantaDetails } }

export type PdpWidget = { type: string; value?: unknown }

/** The records of the widgets, by their type. Of two with one type the later one counts. */
export type WidgetsMap = {
  header?: HeaderRecord
  masthead?: MastheadRecord
  pricingInfo?: PricingInfo
  description?: DescriptionRecord
  usp?: { sourcingTags?: SourcingTag[] }
  nutritionalInfo?: { header?: string; nutritionalInfo?: Nutrient[] }
  recommendedProducts?: { header?: string; products?: RecommendedProduct[] }
}

export type HeaderRecord = {
  title?: string
  merchandiseName?: string
  variantName?: string
  uspDescription?: string
}

export type MastheadRecord = {
  media?: {
    images?: string[]
    backgroundMedia?: { type?: string; url?: string; displayOrder?: number }[]
  }
  inwardText?: string
}

export type PricingInfo = Delivery & {
  basePrice?: Amount
  discountedPrice?: Amount
  discountPercentage?: Amount
  orvantaProductDetails?: { effectivePrice?: Amount; cashbackAmount?: Amount }
}

type Ordered = { order?: number }
type WithIcon = { iconType?: string; iconUrl?: string }

type Highlight = Ordered & WithIcon & { description?: string }
export type DescriptionRecord = WeightDescription & { highlights?: Highlight[] }
export type SourcingTag = Ordered & WithIcon & { caption?: string; subCaption?: string }
export type Nutrient = Ordered & { nutrientVal?: Amount; uom?: string; nutrientType?: string }

export type RecommendedProduct = PricingInfo & {
  variantId?: string | number
  displayName?: string
  media?: { thumbnail?: { url?: string } }
  productWeight?: { value?: { min?: number }; uom?: string }
  noOfPieces?: { min?: number; max?: number }
  variantCategoryDetails?: TreePlace[]
}
