import type { Params } from '@/core/host/types'
import { NavigationService, type NavigationType } from '@/core/navigation/NavigationService'
import type { ScreenNames } from '@/core/navigation/ScreenNames'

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
