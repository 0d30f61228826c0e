import { EventType } from '@/framework/click-stream/clickStream'
import {
  addToCartEvents,
  type ListedCategory,
  listedCategory,
  listingSourceInfo,
  notifyAnalytics,
  PLPAnalytics,
} from '@/framework/click-stream/listingEvents'
import type { Params } from '@/core/host/types'
import type { ListingVariant } from '@/shop/product/records'

export const product = ({ variantId = '', merchandiseName }: ListingVariant) => ({
  productId: variantId,
  productName: merchandiseName,
})

/** The price that the customer sees, as the `context` of events has it. */
export const priceContext = ({ pricingMessagingData, basePrice, pricingId }: ListingVariant) => ({
  regular_price: pricingMessagingData?.regularPrice ?? basePrice,
  price_id: pricingId ?? 'NA',
  price_label: pricingMessagingData?.label ?? 'NA',
  price_subtext: pricingMessagingData?.subText ?? 'NA',
})

const pageName = 'listingpage'

const addFields = (variant: ListingVariant, quantity: number, listed: ListedCategory) => ({
  pageName,
  ...product(variant),
  clickName: 'addtocart',
  variantName: variant.merchandiseName,
  ...listedCategory(listed),
  itemQuantity: quantity,
  source: pageName,
})

/** What the cards report. The route's event properties win over an event's own fields. */
export const cardEvents = {
  added: (variant: ListingVariant, quantity: number, eventProps: Params, listed: ListedCategory) =>
    addToCartEvents({
      ...addFields(variant, quantity, listed),
      context: JSON.stringify(priceContext(variant)),
      sourceInfo: listingSourceInfo(listed),
      ...eventProps,
    }),

  addedInCompactTile: (
    variant: ListingVariant,
    quantity: number,
    index: number,
    eventProps: Params,
    listed: ListedCategory,
  ) =>
    addToCartEvents({
      ...addFields(variant, quantity, listed),
      primaryIndex: index,
      secondaryIndex: 0,
      hasAddOn: variant.hasAddOns,
      deliveryType: variant.deliveryType,
      availability: variant.nextAvailableBy,
      ...eventProps,
    }),

  notified: (variant: ListingVariant, eventProps: Params) =>
    notifyAnalytics({
      pageName,
      clickName: 'notifyme',
      clickType: 'button',
      ...listedCategory(),
      ...product(variant),
      ...eventProps,
    }),

  /** A member of a group has come into view. */
  memberSeen: (variant: ListingVariant, index: number, eventProps: Params) =>
    PLPAnalytics(EventType.IMPRESSION_EVENT_TYPE, {
      ...listedCategory(),
      ...product(variant),
      primaryIndex: index,
      impressionSource: pageName,
      impressionSourceInfo: listingSourceInfo(),
      deliverySlot: variant.nextAvailableBy,
      context: JSON.stringify(priceContext(variant)),
      ...eventProps,
    }),
}
