import type { FooterData } from '@/shop/listing/footer'
import type { MastheadLayout } from '@/shop/mastheads/full-bleed/mastheadData'
import type { BannerData } from '@/shop/mastheads/records'
import type { RMDetails } from '@/shop/product/records'

/** What the discovery service answers about a category of raw materials. Any field may be missing. */
export type RMListingResponse = {
  data?: {
    products?: { data?: RMItem[] }
    quickFilters?: QuickFilter[]
    searchPlaceholders?: string[]
    rmlpFooterData?: FooterData
    layout?: { data?: LayoutData; experienceType?: string }
  }
}

export type LayoutData = BannerData & MastheadLayout

export type RMItem = {
  /** "rm", or "rtc" for what is ready to cook. */
  type?: string
  /** Of the variant listing that the cut opens. */
  version?: string
  merchandiseName?: string
  rmDetails?: RMDetails
}

export type QuickFilter = {
  name?: string
  /** What is asked for while the filter is on, such as "category:31,32". */
  url?: string
  position?: number
  defaultIcon?: string
  selectedIcon?: string
}

export type WidgetMedia = { mediaType?: string; mediaUrl?: string }

/** A picture in the place of a product, as the experiment places it. */
export type WidgetConfig = {
  widgetPosition: number
  isWidgetEnabled?: boolean
  deepLink?: string
  media?: WidgetMedia
}

export type GroupCard = WidgetMedia & { id: number; name?: string; deepLinkUrl?: string }

/** A band of small cards across the whole list. */
export type GroupCardConfig = {
  position?: number
  widgetEnabled?: boolean
  title?: string
  subTitle?: string
  cards?: GroupCard[]
  background?: { gradientColors?: string[]; backgroundImageUrl?: string }
}
