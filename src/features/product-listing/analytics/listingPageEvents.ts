import { EventName, EventType, sendUserEvent } from '@/framework/click-stream/clickStream'
import {
  bucketId,
  listedCategory,
  listingSourceInfo,
  PLPAnalytics,
} from '@/framework/click-stream/listingEvents'
import type { Params } from '@/core/host/types'
import { priceContext } from '@/features/product-cards/analytics/cardEvents'
import type { ListingItem } from '@/shop/product/records'
import type { CategoryTreeNode } from '@/shop/categories/categoryTree'
import type { FilterAttribute, FilterSelection, SubCategoryChoice } from '../data/records'

type ShownCategory = {
  /** The category's record, once the categories have loaded. */
  selectedCategory?: CategoryTreeNode
  selectedCategoryId: number
  selectedSubCategoryId: number
}

type RouteEvents = { eventProps: Params; eventSource?: string }

type FilterEvent = { clickName: string; context: object; [field: string]: unknown }

const filterClicks = {
  [EventName.FILTER_APPLIED]: 'filter applied',
  [EventName.FILTER_CLICKED]: 'filter',
}

function filterAnalytics(event: keyof typeof filterClicks, { context, ...fields }: FilterEvent) {
  sendUserEvent({
    eventType: EventType.CLICKED,
    bucketId,
    clickname: filterClicks[event],
    clickType: 'button',
    secondaryIndex: 0,
    sourceType: 'click',
    ...fields,
    context: JSON.stringify(context),
  })
}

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

  searchPressed(eventProps: Params) {
    PLPAnalytics(EventType.CLICKED, {
      ...eventProps,
      pageName: 'listingpage',
      clickName: 'searchIcon',
      clickType: 'button',
      ...listedCategory(),
      source: 'listingpage',
    })
  },

  subCategoryPressed(
    pressed: { subCategory: SubCategoryChoice; isSelected: boolean; isL1Category: boolean },
    eventProps: Params,
  ) {
    const { name: categoryName, id: categoryId } = pressed.subCategory
    PLPAnalytics(EventType.CLICKED, {
      ...pressed,
      pageName: 'listingpage',
      categoryName,
      categoryId,
      clickName: 'L1cat',
      ...eventProps,
    })
  },

  filterApplied(selectedCategory: CategoryTreeNode | undefined, before: FilterSelection, eventProps: Params) {
    const { id, subtitle } = selectedCategory ?? {}
    filterAnalytics(EventName.FILTER_APPLIED, {
      pageName: 'listingpage',
      clickName: 'filter applied',
      productId: id === undefined ? undefined : String(id),
      productName: subtitle,
      categoryName: subtitle,
      categoryId: id,
      source: 'listingpage',
      sourceInfo: listingSourceInfo(),
      context: { filterapplied: before },
      ...eventProps,
    })
  },

  /** Here the event's own fields win. */
  quickFilterPressed(
    name: string | undefined,
    { isSelected, filters }: { isSelected: boolean; filters: FilterSelection },
    eventProps: Params,
  ) {
    filterAnalytics(EventName.FILTER_APPLIED, {
      ...eventProps,
      clickName: isSelected ? 'filter removed' : 'filter applied',
      pageName: 'listingpage',
      ...listedCategory(),
      source: 'listingpage',
      sourceInfo: listingSourceInfo(),
      cName: name,
      context: { filterapplied: filters },
    })
  },

  filterSheetOpened(filters: FilterSelection, eventProps: Params) {
    filterAnalytics(EventName.FILTER_CLICKED, {
      clickName: 'filter',
      pageName: 'listingpage',
      ...listedCategory(),
      source: 'listingpage',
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
    PLPAnalytics(EventType.IMPRESSION_EVENT_TYPE, {
      ...listedCategory(),
      productName: variant.merchandiseName ?? '',
      productId: variant.variantId ?? '',
      primaryIndex: index,
      impressionSource: 'listingpage',
      impressionSourceInfo: listingSourceInfo(),
      deliverySlot: variant.nextAvailableBy,
      context: JSON.stringify({ ...priceContext(variant), filterapplied: filterList }),
      ...eventProps,
    })
  },
}
