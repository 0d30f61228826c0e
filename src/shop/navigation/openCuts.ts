import type { Params } from '@/core/host/types'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { isNumeric } from '@/core/utils/parsing'
import { ListingType } from '@/shop/journeys/journeys'
import { isHostSwitchOn } from '@/shop/listing/hostSwitches'
import type { Amount, RMDetails } from '@/shop/product/records'
import { NavigationModule } from './NavigationModule'
import { openListing } from './openListing'

/** A raw material's own category travels in its short description. */
export const categoryOfCuts = ({ shortDescription }: { shortDescription?: Amount } = {}) =>
  isNumeric(shortDescription) ? Number(shortDescription) : 0

type Opening = {
  name?: string
  /** What the listing's events tell of the way there. */
  eventProps: Params
  /** Further parameters of the listing. */
  params?: Params
}

/** Opens the listing of all the cuts of a raw material: here, or in the host where it keeps its own. */
export function openCuts(rmDetails: RMDetails, { name, eventProps, params }: Opening) {
  const { productId, nextAvailableBy } = rmDetails
  const categoryId = categoryOfCuts(rmDetails)
  if (!isHostSwitchOn('isRNPLPEnabled')) {
    void NavigationModule.navigateToPLP({ categoryId })
    return
  }
  openListing({
    name: ScreenNames.plpScreen,
    params: {
      categoryId,
      isL1Category: true,
      parentCategoryTree: [],
      sectionTitle: name,
      isCompactTileEnabled: true,
      productId,
      eventProps: {
        categoryId,
        categoryName: name,
        impressionSource: 'listingpage',
        impressionSourceInfo: productId,
        secondaryIndex: 0,
        pageName: 'listingpage',
        pageInfo: name,
        deliverySlot: nextAvailableBy,
        ...eventProps,
      },
      ...params,
    },
  })
}

type Section = { id?: string; header?: string; version?: string; shortDescription?: Amount }

/** Opens all the cuts of a raw material on top of the collection that shows a few of them. */
export const openRawMaterial = (section: Section, categoryName: string, eventProps: Params) =>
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
