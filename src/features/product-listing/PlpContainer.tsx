import { ErrorScreen } from '@/components/error-screen/ErrorScreen'
import { useOnOtherCustomer } from '@/core/launch/customer'
import { withoutNulls } from '@/core/utils/parsing'
import { readCategoryId } from '@/shop/categories/categoryTree'
import { isVariantListingOn } from '@/shop/listing/hostSwitches'
import { useListingRegistration } from '@/shop/listing/useListingRegistration'
import type { QueryPairs } from './data/listing'
import type { BannerData } from '@/shop/mastheads/records'
import type { CategoryBackground } from './data/records'
import { useListingEvents } from './state/useListingEvents'
import { useListingSwitches } from './state/useListingSwitches'
import { usePLPResponse } from './state/usePLPResponse'
import { PlpView } from './views/PlpView'

type PlpParams = {
  categoryId?: number | string
  subCategoryId?: number | string
  selectedFilters?: unknown
  bannerData?: BannerData
  categoryBackground?: CategoryBackground
  isCompactTileEnabled?: boolean
  /** Opens the listing of one raw material. */
  productId?: string
  apiParams?: Record<string, string>
}

const PAGE_SIZE = 20

function queryParam({ productId, apiParams }: PlpParams): QueryPairs {
  const pairs: QueryPairs = []
  if (isVariantListingOn()) {
    pairs.push(['rankingType', 'PREVIOUSLY_PURCHASED_VARIANT'])
    if (productId) pairs.push(['productId', productId])
  }
  return [...pairs, ...Object.entries(apiParams ?? {})]
}

/** The route "ProductListing": the products of one category. */
export function PlpContainer({ route }: { route: { params?: PlpParams } }) {
  const params: PlpParams = withoutNulls(route.params) ?? {}
  const categoryId = readCategoryId(params.categoryId)
  const switches = useListingSwitches()
  const listing = usePLPResponse({
    categoryId,
    subCategoryId: readCategoryId(params.subCategoryId),
    selectedFilters: params.selectedFilters,
    pageSize: PAGE_SIZE,
    queryParam: (isElsewhere) => queryParam(isElsewhere ? { ...params, productId: undefined } : params),
  })
  useListingRegistration('listingpage', categoryId, listing.selectedCategoryId)
  useListingEvents(listing)
  // Another customer may see other prices and products.
  useOnOtherCustomer(listing.reFetch)

  // With categories to choose from, the failure takes the place of the products alone.
  if (listing.hasError && listing.categoryData.length === 0) return <ErrorScreen refetch={listing.reFetch} />
  return (
    <PlpView
      listing={listing}
      switches={switches}
      isCompactTileEnabled={params.isCompactTileEnabled ?? false}
      rmProductId={params.productId}
      bannerData={params.bannerData}
      categoryBackground={params.categoryBackground}
    />
  )
}
