import { getRTCEnabledStatus } from '@/core/config/RemoteConfig'
import { host } from '@/core/host/host'
import { leaveFrom } from '@/core/navigation/previousPage'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import type { CategoryTreeNode } from '@/shop/categories/categoryTree'
import { Journey } from '@/shop/journeys/journeys'
import { isHostSwitchOn } from '@/shop/listing/hostSwitches'
import { CategoryDisplayType } from './categoryTarget'
import { NavigationModule } from './NavigationModule'
import { openListing } from './openListing'

/** Whether a category of this kind is listed by its raw materials or its ready-to-cook products. */
const hasRmListing = (displayType?: CategoryDisplayType, isReadyToCookOn = getRTCEnabledStatus()) =>
  (displayType === CategoryDisplayType.RM && isHostSwitchOn('isFnsV2Enabled')) ||
  (displayType === CategoryDisplayType.RTC && isReadyToCookOn)

/** Opens the category's page if it has one of its own. Tells whether it did. */
export function openRmListing(
  categoryId: number,
  displayType: CategoryDisplayType | undefined,
  isReadyToCookOn: boolean,
) {
  if (!hasRmListing(displayType, isReadyToCookOn)) return false
  openListing({
    name: ScreenNames.rmListingScreen,
    params: displayType === CategoryDisplayType.RTC ? { categoryId, journey: Journey.RTC } : { categoryId },
  })
  return true
}

function ownListing(displayType?: CategoryDisplayType) {
  if (hasRmListing(displayType)) return ScreenNames.rmListingScreen
  if (isHostSwitchOn('isRNPLPEnabled')) return ScreenNames.plpScreen
}

/** Opens a category: in these pages where the iOS host lets them, else in the host. */
export function openCategory(category: CategoryTreeNode, source: string, canNavigate: boolean) {
  const { id, cat_name: name, display_type: displayType, sub_categories } = category
  const journey = displayType === CategoryDisplayType.RTC ? Journey.RTC : undefined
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
