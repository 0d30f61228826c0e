import { getRTCEnabledStatus } from '@/core/config/RemoteConfig'
import { host } from '@/core/host/host'
import { CategoryDisplayType } from '@/shop/navigation/categoryTarget'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { leaveFrom } from '@/core/navigation/previousPage'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { stringToBoolean } from '@/core/utils/parsing'
import type { CategoryTreeNode } from '@/shop/categories/categoryTree'
import { Journey } from '@/shop/journeys/journeys'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import { openListing } from '@/shop/navigation/openListing'
import { searchHomepage } from '../analytics/searchEvents'

const isOn = (flag: 'isFnsV2Enabled' | 'isRNPLPEnabled') =>
  stringToBoolean(getPlatformValues().getValue(flag))

/** The listing of these pages that shows a category of this kind, if one may. */
function ownListing(displayType?: CategoryDisplayType) {
  const isByTheCut =
    (displayType === CategoryDisplayType.RM && isOn('isFnsV2Enabled')) ||
    (displayType === CategoryDisplayType.RTC && getRTCEnabledStatus())
  if (isByTheCut) return ScreenNames.rmListingScreen
  if (isOn('isRNPLPEnabled')) return ScreenNames.plpScreen
}

/** Opens a category of the landing: in these pages where the iOS host lets them, else in the host. */
export function openCategory(category: CategoryTreeNode, canNavigate: boolean) {
  const { id, cat_name: name, display_type: displayType, sub_categories } = category
  const journey = displayType === CategoryDisplayType.RTC ? Journey.RTC : undefined
  const source = searchHomepage
  const sourceInfo = String(id)

  const listing = host.platform === 'ios' && canNavigate ? ownListing(displayType) : undefined
  if (!listing) {
    void NavigationModule.allCategoriesNavigation({
      isCategoryBannerPressed: false,
      pressedId: sourceInfo,
      l0Id: sourceInfo,
      l1Id: sourceInfo,
      categoryName: name,
      subCategoryName: name,
      hasSubSubCategories: Boolean(sub_categories?.length),
      displayType,
      source,
      sourceInfo,
      journey: journey ?? Journey.NULL,
      isSubCategory: false,
    })
    return
  }

  leaveFrom(source, sourceInfo)
  openListing({
    name: listing,
    params: {
      categoryId: id,
      isL1Category: false,
      parentCategoryTree: [],
      sectionTitle: name,
      ...(listing === ScreenNames.rmListingScreen && { journey }),
    },
  })
}
