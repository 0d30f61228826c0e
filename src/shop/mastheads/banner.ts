import { AppConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import { aspectRatioMap, ProductBannerLayout } from '@/shop/vocabulary'
import type { BannerData } from './records'

/** Around a banner: the space above and below it, and the room for the carousel's dots. */
export const bannerSpace = { above: 10, below: 20, dots: 12 }

/** The items of a sub-category strip: with their pictures, and with their names alone. */
export const SUBCATEGORY_ITEM_HEIGHT = 126
export const L1_SUBCATEGORY_ITEM_HEIGHT = 50

const aspectRatios: Record<string, number | undefined> = { ...aspectRatioMap, large2: undefined }

const drawnTypes: (string | undefined)[] = Object.values(ProductBannerLayout)

/** The banner to draw, if there is one: only the first widget counts. */
export function bannerOf(data?: BannerData) {
  const { type, layoutName = '', widgetMappings: media = [] } = data?.widgets?.[0] ?? {}
  const aspectRatio = aspectRatios[layoutName]
  if (!aspectRatio || media.length === 0 || !drawnTypes.includes(type)) return
  const width = screenWidth - 2 * AppConstants.pagePadding
  return { media, size: { width, height: width / aspectRatio } }
}

export function getBannerHeight(subCategoryCount = 0, isL1Category?: boolean, bannerData?: BannerData) {
  const stripItem = isL1Category ? L1_SUBCATEGORY_ITEM_HEIGHT : SUBCATEGORY_ITEM_HEIGHT
  const strip = subCategoryCount === 0 ? 0 : stripItem
  const banner = bannerOf(bannerData)
  if (!banner) return strip
  return strip + banner.size.height + bannerSpace.above + bannerSpace.below + bannerSpace.dots
}
