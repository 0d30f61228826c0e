import { bannerOf, bannerSpace } from '@/shop/mastheads/banners/banner'
import type { BannerData } from '@/shop/mastheads/records'

export const SUBCATEGORY_ITEM_HEIGHT = 126
export const L1_SUBCATEGORY_ITEM_HEIGHT = 50

/** The height of banner and sub-category strip together. */
export function getBannerHeight(subCategoryCount = 0, isL1Category?: boolean, bannerData?: BannerData) {
  const stripItem = isL1Category ? L1_SUBCATEGORY_ITEM_HEIGHT : SUBCATEGORY_ITEM_HEIGHT
  const strip = subCategoryCount === 0 ? 0 : stripItem
  const banner = bannerOf(bannerData)
  if (!banner) return strip
  return strip + banner.size.height + bannerSpace.above + bannerSpace.below + bannerSpace.dots
}
