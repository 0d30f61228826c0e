/*
 * Requests a listing under the chosen filter and brings the answer into the one form the page
 * draws. Collections and plain listings differ in path, body and the transform applied at the end.
 * An answer without data, or with widgets that say nothing, is thrown as an error.
 */
import { RemoteConfig } from '@/core/config/RemoteConfig'
import { fetchAccepted } from '@/core/requests/requestResult'
import { listOf, saysAnything } from '@/core/utils/parsing'
import { readExperiment } from '@/shop/journeys/journeyExperiments'
import type { VLPExperiment } from './experiment'
import type { VLPPageData } from './records'
import { filterQuery, type Selection } from './selection'
import { transformData, transformToVLPData } from './transforms'

export type Opening = {
  categoryId: number
  /** The raw material whose cuts are listed. */
  productId: string
  journey?: string
  /** A collection that a widget has opened. */
  isCollection: boolean
}

/**
 * Quick filters are optional here because an answer may lack them, while the page's own data has a
 * list.
 */
type Filters = Pick<VLPPageData, 'filters'> & Partial<Pick<VLPPageData, 'quickFilters'>>

/** The whole page in one answer. */
export async function fetchListing(
  { categoryId, productId, journey, isCollection }: Opening,
  selection: Selection,
  before?: VLPPageData,
): Promise<VLPPageData> {
  // Asks for a single page of 1000, and no further page is requested. Gross prices need both the
  // remote switch and the experiment of the journey.
  const { data } = await fetchAccepted({
    service: 'DiscoveryBFF',
    method: 'POST',
    path: (isCollection ? '/api/v3/filter' : '/api/v2/filter') + filterQuery(selection),
    options: {
      spGrossPriceEnabled:
        RemoteConfig.isOn(RemoteConfig.keys.is_dynamic_pricing_enabled) &&
        Boolean(readExperiment<VLPExperiment>(journey).config.isDynamicPricingEnabled),
    },
    body: {
      catId: categoryId,
      page: 0,
      size: 1000,
      include: 'layout',
      groupEnabled: isCollection,
      dataSource: 'D2',
      rmEnabled: isCollection,
      productId,
      rankingType: isCollection ? 'PREVIOUSLY_PURCHASED_PRODUCT' : 'PREVIOUSLY_PURCHASED_VARIANT',
    },
  })
  if (!data) throw new Error('The listing has no data')
  // An empty or missing list of widgets passes, so a listing without sections is no error.
  if (data.widgets?.length > 0 && !saysAnything(data.widgets))
    throw new Error('The listing names no products')
  // The query is non-empty for any chosen filter, even one without a `url`. Without a selection
  // the answer stands as it came, and earlier filters are not carried over.
  const listing = filterQuery(selection) ? withFilters(data, before) : data
  return isCollection
    ? transformToVLPData(listing, selection.quickFilter)
    : transformData(listing, selection.quickFilter)
}

/** An answer to a filter may name no filters. Those on show stay then, to choose another one or none. */
const withFilters = (data: Filters, { filters, quickFilters }: Filters = {}) => ({
  ...data,
  filters: listOf(data.filters).length > 0 ? data.filters : filters,
  quickFilters: listOf(data.quickFilters).length > 0 ? data.quickFilters : quickFilters,
})
