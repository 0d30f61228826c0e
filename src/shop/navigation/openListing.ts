import type { Params } from '@/core/host/types'
import { NavigationService, type NavigationType } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { NO_CATEGORY } from '@/shop/categories/categoryTree'

/** What the host may have opened the first listing for. The route would lend it to every further one. */
const launchedFor = {
  sectionTitle: undefined,
  subCategoryId: undefined,
  selectedFilters: undefined,
  productId: undefined,
  listingType: undefined,
  journey: undefined,
  eventProps: undefined,
}

type Listing = {
  name: typeof ScreenNames.plpScreen | typeof ScreenNames.rmListingScreen
  params: Params
  type?: NavigationType
}

/** Opens a listing of something else than the pages below it show. */
export const openListing = ({ params, ...listing }: Listing) =>
  NavigationService.navigate({ ...listing, params: { ...launchedFor, ...params } })

/** A category with further parts opens as a page on top of the one that lists it. */
export const openNestedListing = (categoryId: number, look: Params) =>
  openListing({ name: ScreenNames.plpScreen, params: { categoryId, subCategoryId: NO_CATEGORY, ...look } })
