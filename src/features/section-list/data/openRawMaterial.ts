import type { Params } from '@/core/host/types'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { ListingType } from '@/shop/journeys/journeys'
import { categoryOfCuts } from '@/shop/navigation/openCuts'
import type { VLPSection } from './records'

/** Opens all the cuts of a raw material on top of the collection that shows a few of them. */
export const openRawMaterial = (section: VLPSection, categoryName: string, eventProps: Params) =>
  NavigationService.navigate({
    name: ScreenNames.plpScreen,
    params: {
      categoryId: categoryOfCuts(section),
      sectionTitle: section.header || categoryName,
      parentCategoryTree: [],
      productId: section.id,
      pageType: 'vlpv2',
      listingType: ListingType.vlpv2,
      vlpVersion: section.version || 'v1',
      isCompactTileEnabled: true,
      eventProps: { ...eventProps, source: 'collectionlistingpage' },
    },
  })
