import { type ClickStreamRecord, EventType, sendUserEvent } from '@/framework/click-stream/clickStream'
import {
  addToCartEvents,
  bucketId,
  listedCategory,
  listingSourceInfo,
  PLPAnalytics,
} from '@/framework/click-stream/listingEvents'
import type { Params } from '@/core/host/types'
import { priceContext, product } from '../analytics/cardEvents'
import { saveAddedProductInfo } from '@/shop/cart/saveAddedProductInfo'
import type { ListingVariant } from '@/shop/product/records'

const ADD_ON = 'addon'

function addonAnalytics(eventType: EventType, fields: ClickStreamRecord) {
  const isClosing = eventType === EventType.POPUP_CLOSED_EVENT_TYPE
  if (!isClosing && eventType !== EventType.POPUP_OPENED_EVENT_TYPE) return
  sendUserEvent({ eventType, bucketId, ...(isClosing && listedCategory()), ...fields })
}

const popup = (variant: ListingVariant) => ({
  ...product(variant),
  ...listedCategory(),
  pageName: 'listingpage',
  clickName: ADD_ON,
  source: 'listingpage',
  sourceInfo: listingSourceInfo(),
})

const added = (variant: ListingVariant, quantity: number) => ({
  pageName: ADD_ON,
  ...product(variant),
  itemQuantity: quantity,
  clickName: 'addtocart',
  ...listedCategory(),
  source: ADD_ON,
  sourceInfo: listingSourceInfo(),
})

/** What is reported about the products around a product. The route's event properties win over an event's own. */
export const addOnEvents = {
  sheetOpened: (base: ListingVariant, eventProps: Params) =>
    addonAnalytics(EventType.POPUP_OPENED_EVENT_TYPE, { ...popup(base), ...eventProps }),

  sheetClosed: (base: ListingVariant, eventProps: Params) =>
    addonAnalytics(EventType.POPUP_CLOSED_EVENT_TYPE, { ...popup(base), secondaryIndex: 0, ...eventProps }),

  /** The line that the cart makes for the product will name the add-ons as its source. */
  tellHost: ({ variantId = '' }: ListingVariant, index: number) =>
    saveAddedProductInfo({
      productId: variantId,
      source: ADD_ON,
      sourceInfo: listingSourceInfo(),
      position: index + 1,
    }),

  added: (variant: ListingVariant, quantity: number, eventProps: Params, context?: object) =>
    addToCartEvents({
      ...added(variant, quantity),
      ...(context && { context: JSON.stringify(context) }),
      ...eventProps,
    }),

  /** One more of the product that the sheet is about. */
  addedInHeader: (
    variant: ListingVariant,
    quantity: number,
    isCompactTileEnabled: boolean | undefined,
    eventProps: Params,
  ) =>
    addToCartEvents({
      ...added(variant, quantity),
      ...(isCompactTileEnabled && {
        hasAddOn: variant.hasAddOns,
        deliveryType: variant.deliveryType,
        availability: variant.nextAvailableBy,
      }),
      ...eventProps,
    }),

  boughtTogetherAdded: (variant: ListingVariant, quantity: number, pageName: string, eventProps: Params) =>
    addToCartEvents({
      pageName,
      ...product(variant),
      variantName: variant.merchandiseName,
      clickName: 'addtocart',
      ...listedCategory(),
      itemQuantity: quantity,
      ...eventProps,
    }),

  /** A card of a strip has come into view. */
  seenInStrip: (variant: ListingVariant, index: number, sourceView: string | undefined, fields: Params) =>
    PLPAnalytics(EventType.IMPRESSION_EVENT_TYPE, {
      ...product(variant),
      primaryIndex: index,
      impressionsource: sourceView,
      impressionSource: sourceView,
      ...listedCategory(),
      deliverySlot: variant.nextAvailableBy ?? '',
      impressionSourceInfo: String(listedCategory().categoryId),
      ...fields,
    }),

  seenInSheet: (variant: ListingVariant, index: number, eventProps: Params) =>
    PLPAnalytics(EventType.IMPRESSION_EVENT_TYPE, {
      pageName: ADD_ON,
      ...product(variant),
      ...listedCategory(),
      secondaryIndex: index,
      primaryIndex: index,
      impressionSource: ADD_ON,
      deliverySlot: variant.nextAvailableBy ?? '',
      impressionSourceInfo: String(listedCategory().categoryId),
      context: JSON.stringify(priceContext(variant)),
      ...eventProps,
    }),
}
