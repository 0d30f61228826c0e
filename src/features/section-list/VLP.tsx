/*
 * Builds the listing page: it cleans the route's parameters, loads the data for them, gathers the
 * facts about the listing and shares them through context. The sections read that context and the
 * providers around it, while the page, the selection and the callbacks go down as props. The data
 * hook owns loading, filters and reloading. All hooks run before the branch for a missing page, so
 * registration and page events are also set up while nothing is shown yet.
 */
import { View } from 'react-native'
import type { Params } from '@/core/host/types'
import { withoutNulls } from '@/core/utils/parsing'
import { AddonProvider } from '@/features/product-cards/add-ons/AddonProvider'
import { PageTypeProvider } from '@/features/product-cards/pageType'
import { PageName } from '@/shop/cart/couponNudges'
import { CartToast } from '@/shop/cart-bar/CartToast'
import { readCategoryId } from '@/shop/categories/categoryTree'
import { readExperiment } from '@/shop/journeys/journeyExperiments'
import { Journey, ListingType } from '@/shop/journeys/journeys'
import { useListingRegistration } from '@/shop/listing/useListingRegistration'
import { OrvantaProvider } from '@/shop/membership/OrvantaProvider'
import type { VLPExperiment } from './data/experiment'
import { type Listing, ListingContext } from './state/ListingContext'
import { usePageEvents } from './state/usePageEvents'
import { useSwitches } from './state/useSwitches'
import { useVLPData } from './state/useVLPData'
import { EmptyData } from './views/EmptyData'
import { SectionList } from './views/SectionList'
import { Shimmer } from './views/Shimmer'

/**
 * The category may come as a number or as a string, and goes through readCategoryId before it is
 * used.
 */
type VLPParams = {
  categoryId?: number | string
  productId?: string
  sectionTitle?: string
  listingType?: string
  journey?: string
  eventProps?: Params
}

/** The route "ProductListing" where it lists all sizes and cuts of something, in sections. */
export function VLP({ route }: { route: { params?: VLPParams } }) {
  // A default in a destructuring replaces only undefined, so nulls are taken out first: a
  // sectionTitle of null then becomes an empty string. A route without parameters gives an empty
  // object.
  const params: VLPParams = withoutNulls(route.params) ?? {}
  const { productId, sectionTitle = '', journey } = params
  const categoryId = readCategoryId(params.categoryId)
  // Decides three things: what the data hook loads, the name the page is registered under, and the
  // page type given to the product cards.
  const isCollection = params.listingType === ListingType.gc
  const switches = useSwitches()
  // The rest in data still holds the journey, setFilters and reload used further down.
  const { page, kind, isLoading, selection, ...data } = useVLPData({
    categoryId,
    productId: productId ?? '',
    journey,
    isCollection,
  })

  // The journey found by the data hook, which may differ from the one in the route. Until there is
  // one, NULL stands in.
  const listedJourney = data.journey ?? Journey.NULL
  // Two journeys are in play: the experiment follows the one in the route, while isRNPDPEnabled
  // follows the listed one. The size name changes with the selection, so the object is built anew
  // on each render.
  const listing: Listing = {
    kind,
    journey: listedJourney,
    categoryId,
    categoryName: sectionTitle,
    productId,
    experiment: readExperiment<VLPExperiment>(journey).config,
    isRNPDPEnabled: readExperiment<VLPExperiment>(listedJourney).config.isRNPDPEnabled,
    sizeName: selection.size?.name,
  }
  useListingRegistration(isCollection ? 'collectionlistingpage' : 'listingpage', categoryId)
  // page may still be missing on this call. The hook has to be called all the same to keep the
  // order of hooks.
  usePageEvents(listing, page, selection, params)

  // A page at hand stays on screen during a reload, because isLoading is looked at only when there
  // is none. The placeholder gets the route's journey, the empty state a way to try again.
  if (!page) return isLoading ? <Shimmer navigationJourney={journey} /> : <EmptyData onPress={data.reload} />
  // The toast sits beside the list inside the full-height view, within the same providers, and
  // gets the category as its source.
  return (
    <OrvantaProvider orvantaDetails={page.orvantaDetails}>
      <PageTypeProvider value={{ isGCPage: isCollection, journey: listedJourney }}>
        <AddonProvider>
          <ListingContext value={listing}>
            <View style={{ flex: 1 }}>
              <SectionList
                page={page}
                selection={selection}
                switches={switches}
                setFilters={data.setFilters}
                reload={data.reload}
              />
              <CartToast page={PageName.PLP} previousPageSourceInfo={categoryId} />
            </View>
          </ListingContext>
        </AddonProvider>
      </PageTypeProvider>
    </OrvantaProvider>
  )
}
