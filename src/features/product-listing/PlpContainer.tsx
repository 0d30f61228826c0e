import { getPlatformValues } from '@/core/launch/PlatformValues'
import { stringToBoolean } from '@/core/utils/parsing'
import { NO_CATEGORY } from './data/categoryTree'
import type { QueryPairs } from './data/listing'
import type { BannerData, CategoryBackground } from './data/records'
import { usePLPResponse } from './state/usePLPResponse'
import { PlpView } from './views/PlpView'

export type PlpParams = {
  categoryId?: number | string
  subCategoryId?: number | string
  selectedFilters?: Record<string, number[]>[]
  bannerData?: BannerData
  categoryBackground?: CategoryBackground
  isCompactTileEnabled?: boolean
  /** Opens the listing of one raw material. */
  productId?: string
  apiParams?: Record<string, string>
}

const PAGE_SIZE = 20

const isVariantListingOn = () => {
  const { isFnsV2Enabled, isVLPEnabled } = getPlatformValues().getAllValues()
  return [isFnsV2Enabled, isVLPEnabled].every((value) => stringToBoolean(String(value)))
}

function extraPairs({ productId, apiParams }: PlpParams): QueryPairs {
  const pairs: QueryPairs = []
  if (isVariantListingOn()) {
    pairs.push(['rankingType', 'PREVIOUSLY_PURCHASED_VARIANT'])
    if (productId) pairs.push(['productId', productId])
  }
  return [...pairs, ...Object.entries(apiParams ?? {})]
}

/** The route "ProductListing": the products of one category. */
export function PlpContainer({ route }: { route: { params?: PlpParams } }) {
  const params = route.params ?? {}
  const listing = usePLPResponse({
    categoryId: Number(params.categoryId ?? NO_CATEGORY),
    subCategoryId: Number(params.subCategoryId ?? NO_CATEGORY),
    selectedFilters: params.selectedFilters,
    pageSize: PAGE_SIZE,
    queryParam: () => extraPairs(params),
  })

  return <PlpView products={listing.products} isProductLoading={listing.isLoading} />
}
