import { CategoryDisplayType } from '@/shop/navigation/categoryTarget'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { stringToBoolean } from '@/core/utils/parsing'
import { NO_CATEGORY } from '@/shop/categories/categoryTree'
import { Journey } from '@/shop/journeys/journeys'
import type { BannerData } from '@/shop/mastheads/records'
import { openListing } from '@/shop/navigation/openListing'
import type { CategoryBackground } from './records'

const isHostSwitchOn = (name: 'isFnsV2Enabled' | 'isVLPEnabled') =>
  stringToBoolean(String(getPlatformValues().getValue(name)))

export const isVariantListingOn = () => isHostSwitchOn('isFnsV2Enabled') && isHostSwitchOn('isVLPEnabled')

/** Categories of raw materials and ready-to-cook products have a page of their own. Tells whether it opened. */
export function openRmListing(
  categoryId: number,
  displayType: CategoryDisplayType | undefined,
  isVAJourneyEnabled: boolean,
) {
  const isReadyToCook = displayType === CategoryDisplayType.RTC && isVAJourneyEnabled
  const isRawMaterial = displayType === CategoryDisplayType.RM && isHostSwitchOn('isFnsV2Enabled')
  if (!isReadyToCook && !isRawMaterial) return false
  openListing({
    name: ScreenNames.rmListingScreen,
    params: isReadyToCook ? { categoryId, journey: Journey.RTC } : { categoryId },
  })
  return true
}

/** A category with further parts opens as a page on top of the one that lists it. */
export const openNestedListing = (
  categoryId: number,
  look: { categoryBackground?: CategoryBackground; bannerData?: BannerData },
) =>
  NavigationService.navigate({
    name: ScreenNames.plpScreen,
    // A page inherits what the host opened the first one with: the filters chosen there stay there.
    params: { categoryId, subCategoryId: NO_CATEGORY, selectedFilters: [], ...look },
  })
