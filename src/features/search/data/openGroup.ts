import { ScreenNames } from '@/core/navigation/ScreenNames'
import { openCuts } from '@/shop/navigation/openCuts'
import { openListing } from '@/shop/navigation/openListing'
import { searchResultspage as source } from '../analytics/searchEvents'
import type { GroupedCardItem } from './searchResults'

const sourceType = 'search'

export const openGroup = (categoryId: number | undefined, isBottomBarVisible?: boolean) =>
  openListing({
    name: ScreenNames.rmListingScreen,
    params: {
      categoryId,
      sectionTitle: 'Fish & Seafood',
      eventProps: { sourceInfo: 'groupedcardcta', source, sourceType },
      isBottomBarVisible,
    },
  })

/** Opens the listing of all the cuts of a card's raw material. */
export function openCard({ rmDetails = {} }: GroupedCardItem, isBottomBarVisible?: boolean) {
  const { merchandiseName: name } = rmDetails
  openCuts(rmDetails, {
    name,
    eventProps: { source, sourceInfo: name, sourceType },
    params: { isBottomBarVisible },
  })
}
