import type { Params } from '@/core/host/types'
import type { BannerData, ProductDetails } from '@/shop/mastheads/records'
import type { FooterData } from '@/shop/listing/footer'
import type { OrvantaDetails } from '@/shop/membership/types'
import type { ListingItem } from '@/shop/product/records'

/** What the listing is opened with. Its banners and background go before those of its own category. */
export type PlpParams = {
  categoryId?: number | string
  subCategoryId?: number | string
  selectedFilters?: unknown
  bannerData?: BannerData
  categoryBackground?: CategoryBackground
  isCompactTileEnabled?: boolean
  /** Opens the listing of one raw material. */
  productId?: string
  /** Further pairs of the request's query. */
  apiParams?: Record<string, string>
}

/** The page of products that the discovery service answers with. Any field may be missing. */
export type ListingResponse = {
  data?: {
    products?: ListedProducts
    layout?: { data?: BannerData; experienceType?: string }
    categoryBgDetails?: CategoryBackground
    orvantaDetails?: OrvantaDetails
    experimentDetails?: Params
    rmlpFooterData?: FooterData
  }
}

type ListedProducts = {
  data?: ListingItem[]
  totalCount?: number
  size?: number
  /** "CONDENSED" asks for compact tiles. */
  viewType?: string
  productDetails?: ProductDetails
}

export type CategoryBackground = { color?: string; image?: string }

/** An item of the strip that switches between a whole category and its parts. */
export type SubCategoryChoice = { name?: string; image?: string; id: number }

/** One filter of a category, such as its cuts, with the options to choose from. */
export type FilterAttribute = { id?: number; name?: string; subAttributes?: FilterOption[] }

export type FilterOption = {
  subId?: number
  subName?: string
  /** The option is also offered as a chip above the list. */
  isQuickFilter?: boolean
  quickFilterLabel?: string
}

export type FilterAttributesResponse = {
  data?: { default?: FilterAttribute[]; catSpec?: { attributes?: FilterAttribute[] } }
}

/** The chosen options of one filter, as the discovery service takes them. */
export type FilterCriterion = { id: number; sub_id: number[] }

/** What the customer has chosen, by filter id. A filter without a chosen option has no entry. */
export type FilterSelection = Record<number, FilterCriterion>
