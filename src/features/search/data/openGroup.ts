import { getPlatformValues } from '@/core/launch/PlatformValues'
import { NavigationModule } from '@/core/navigation/NavigationModule'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { isNumeric, stringToBoolean } from '@/core/utils/parsing'
import { searchResultspage } from '../analytics/searchEvents'
import type { GroupedCardItem } from './searchResults'

export const openGroup = (categoryId: number | undefined, isBottomBarVisible?: boolean) =>
  NavigationService.navigate({
    name: ScreenNames.rmListingScreen,
    params: {
      categoryId,
      sectionTitle: 'Fish & Seafood',
      eventProps: { sourceInfo: 'groupedcardcta', source: searchResultspage, sourceType: 'search' },
      isBottomBarVisible,
    },
  })

/** Opens the listing of all the cuts of a card's raw material, whose category travels in its short description. */
export function openCard({ rmDetails = {} }: GroupedCardItem, isBottomBarVisible?: boolean) {
  const { shortDescription, merchandiseName: name, productId, nextAvailableBy } = rmDetails
  const categoryId = isNumeric(shortDescription) ? Number(shortDescription) : 0
  if (!stringToBoolean(getPlatformValues().getValue('isRNPLPEnabled'))) {
    void NavigationModule.navigateToPLP({ categoryId })
    return
  }
  NavigationService.navigate({
    name: ScreenNames.plpScreen,
    params: {
      categoryId,
      isL1Category: true,
      parentCategoryTree: [],
      sectionTitle: name,
      isCompactTileEnabled: true,
      productId,
      isBottomBarVisible,
      eventProps: {
        categoryId,
        categoryName: name,
        source: searchResultspage,
        impressionSource: 'listingpage',
        impressionSourceInfo: productId,
        sourceInfo: name,
        secondaryIndex: 0,
        pageName: 'listingpage',
        pageInfo: name,
        deliverySlot: nextAvailableBy,
        sourceType: 'search',
      },
    },
  })
}
