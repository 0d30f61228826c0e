import type { Journey } from '@/shop/journeys/journeys'
import type { FooterData } from '@/shop/listing/footer'
import type { FullBleedMastHeadData, MastheadLayout } from '@/shop/mastheads/full-bleed/mastheadData'
import type { BannerData } from '@/shop/mastheads/records'
import type { OrvantaDetails } from '@/shop/membership/types'
import type { Amount, ListingVariant, RMDetails } from '@/shop/product/records'

type Measure = { value?: { min?: Amount; max?: Amount }; uom?: string }

/** A size or a cut of a product, as this listing knows it beyond what every listing does. */
export type VLPVariant = ListingVariant & {
  shortMerchandiseName?: string
  title?: string
  animalSize?: string
  grossWeight?: Measure
  netWeight?: Measure
  noOfPieces?: { min?: Amount; max?: Amount }
  cookingTime?: Measure
  /** "Mild", "Medium" or "Hot". */
  spiceLevel?: string
  headerTag?: string
  mediaTags?: { imageUrl?: string; name?: string }[]
  cutCategorization?: string
}

/** What stands over the columns of a card's facts. A fact without a name here is not told. */
export type ColumnHeaders = {
  grossWeightHeader?: string
  netWeightHeader?: string
  piecesHeader?: string
  cookingTimeHeader?: string
}

type SectionMedium = {
  /** "icon" beside the title, "bgAsset" behind the section, "product-image" of a raw material. */
  usage?: string
  type?: string
  url?: string
  gradient?: string[]
}

export type VLPSection = ColumnHeaders & {
  id?: string
  header?: string
  description?: string
  /** "OOS", "previouslyBought", "rtc", "cutCategorization", or what else the service names. */
  type?: string
  count?: number
  showOnTabsEnabled?: boolean
  variants?: VLPVariant[]
  media?: SectionMedium[]
  /** The category of a raw material's own listing. */
  shortDescription?: string | number
  /** Of the listing that the raw material opens. */
  version?: string
  cutCategorization?: string
}

export type QuickFilterOption = {
  name?: string
  url?: string
  defaultIcon?: string
  selectedIcon?: string
  isSelected?: boolean
}

export type SizeOption = {
  /** "all" lifts the filter. */
  identifier?: string
  name?: string
  url?: string
  image?: string
  imageV2?: string
  grossWeight?: { displayWeight?: string }
  sizeInCm?: { displaySize?: string }
  variantsAvailability?: boolean
}

export type SizeFilter = { name?: string; title?: string; childFilters?: SizeOption[] }

export type MastheadCarouselItem = {
  id?: string | number
  order?: number
  type?: string
  primaryUrl?: string
  secondaryUrl?: string
}

/** The raw material that a plain listing is about. */
type VLPProductDetails = {
  type?: string
  merchandiseName?: string
  rmDetails?: RMDetails & {
    mastheadMedia?: { type?: string; url?: string; label?: string }[]
    mastheadCarousel?: MastheadCarouselItem[]
  }
}

type Shared = {
  quickFilters?: QuickFilterOption[]
  filters?: SizeFilter[]
  orvantaDetails?: OrvantaDetails
  rmlpFooterData?: FooterData
}

/** The `data` of an answer about one raw material, or one kind of dish. */
export type PlainListing = Shared & {
  widgets?: VLPSection[]
  masthead?: { experienceType?: string; productDetails?: VLPProductDetails }
}

/** The `data` of an answer about a whole collection. */
export type GroupedCollection = Shared & {
  widgets?: GroupedCollectionItem[]
  headers?: ColumnHeaders
  layout?: { data?: BannerData & MastheadLayout }
}

export type GroupedCollectionItem = {
  /** "rm", "product", "rtc", or a section's own type. */
  type?: string
  merchandiseName?: string
  header?: string
  version?: string
  variants?: VLPVariant[]
  rmDetails?: Omit<RMDetails, 'variations'> & { variations?: unknown[]; variants?: VLPVariant[] }
}

/** All that the page shows, in the same form for all kinds of answers. */
export type VLPPageData = Shared & {
  journey: Journey
  widgets: VLPSection[]
  quickFilters: QuickFilterOption[]
  pageTitle?: string
  /** Of a plain listing. */
  masthead?: PlainListing['masthead']
  fullBleedMastHeadCarousel?: FullBleedMastHeadData[]
  /** Of a collection. */
  banners?: BannerData
  fullBleedMastHead?: FullBleedMastHeadData
}
