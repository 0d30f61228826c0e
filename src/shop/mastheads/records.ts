import type { RMDetails } from '../product/records'

/** The raw material that a listing with a masthead is about. */
export type ProductDetails = { merchandiseName?: string; rmDetails?: RMDetails }

export type BannerData = { widgets?: BannerWidget[] }

export type BannerWidget = {
  /** One of `productBannerType`. */
  layoutName?: string
  /** One of `ProductBannerLayout`. */
  type?: string
  widgetMappings?: BannerMedia[]
  widgetBGColor?: string
}

export type BannerMedia = { id?: number | string; appImage?: string; appMedia?: string; mediaType?: string }
