import { EventName, EventType } from '@/core/analytics/clickStream'
import { listingSourceInfo, PLPAnalytics, PLPAnalyticsData } from '@/core/analytics/listingEvents'
import type { Params } from '@/core/host/types'
import { priceContext } from '@/features/product-cards/analytics/cardEvents'
import type { ListingItem } from '@/features/product-cards/data/records'
import type { CategoryTreeNode, FilterAttribute, FilterSelection } from '../data/records'
import { filterAnalytics } from '../filters/filterAnalytics'

const listingpage = 'listingpage'

export type ShownCategory = {
  /** The category's record, once the categories have loaded. */
  selectedCategory?: CategoryTreeNode
  selectedCategoryId: number
  selectedSubCategoryId: number
}

type RouteEvents = { eventProps: Params; eventSource?: string }

/** What the listing page itself reports. The route's event properties win over an event's own fields. */
export const listingPageEvents = {
  viewed(
    { selectedCategory, selectedCategoryId, selectedSubCategoryId }: ShownCategory,
    experimentation: Params | undefined,
    { eventProps, eventSource }: RouteEvents,
  ) {
    const { id = selectedCategoryId, subtitle } = selectedCategory ?? {}
    PLPAnalytics(EventType.PAGE_VIEWED, {
      experimentation,
      categoryId: id,
      subCategoryId: String(selectedSubCategoryId),
      ...(selectedCategory && { productName: subtitle, productId: String(id), categoryName: subtitle }),
      ...eventProps,
      ...(eventSource && { source: eventSource }),
    })
  },

  filterApplied(selectedCategory: CategoryTreeNode | undefined, before: FilterSelection, eventProps: Params) {
    const { id, subtitle } = selectedCategory ?? {}
    filterAnalytics(EventName.FILTER_APPLIED, {
      pageName: listingpage,
      clickName: 'filter applied',
      productId: id === undefined ? undefined : String(id),
      productName: subtitle,
      categoryName: subtitle,
      categoryId: id,
      source: listingpage,
      sourceInfo: listingSourceInfo(),
      context: { filterapplied: before },
      ...eventProps,
    })
  },

  filterSheetOpened(filters: FilterSelection, eventProps: Params) {
    const { categoryName, categoryId } = PLPAnalyticsData.data
    filterAnalytics(EventName.FILTER_CLICKED, {
      clickName: 'filter',
      pageName: listingpage,
      categoryName,
      categoryId,
      source: listingpage,
      sourceInfo: listingSourceInfo(),
      context: { filterapplied: filters },
      ...eventProps,
    })
  },

  productSeen(
    { products: [variant] = [] }: ListingItem,
    index: number,
    filterList: FilterAttribute[],
    eventProps: Params,
  ) {
    if (!variant) return
    const { categoryName, categoryId } = PLPAnalyticsData.data
    PLPAnalytics(EventType.IMPRESSION_EVENT_TYPE, {
      categoryId,
      categoryName,
      productName: variant.merchandiseName ?? '',
      productId: variant.variantId ?? '',
      primaryIndex: index,
      impressionSource: listingpage,
      impressionSourceInfo: listingSourceInfo(),
      deliverySlot: variant.nextAvailableBy,
      context: JSON.stringify({ ...priceContext(variant), filterapplied: filterList }),
      ...eventProps,
    })
  },
}
