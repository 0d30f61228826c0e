/*
 * Builds the impression and add-to-cart records of products in a listing and hands them to the
 * click-stream senders. Small helpers turn a variant, its section and the listing into parts of a
 * record, and each event spreads those parts in order, so a later part replaces an equal key of an
 * earlier one. Nothing is kept between calls.
 */
import type { Params } from '@/core/host/types'
import { EventType } from '@/framework/click-stream/clickStream'
import { addToCartEvents, PLPAnalytics } from '@/framework/click-stream/listingEvents'
import { range } from '../data/facts'
import type { VLPSection, VLPVariant } from '../data/records'
import type { Listing } from '../state/ListingContext'
import { categoryOf } from './vlpEvents'

/**
 * Both names come from the short name, whereas an impression takes its product name from
 * `merchandiseName`.
 */
const product = ({ variantId = '', shortMerchandiseName }: VLPVariant) => ({
  productId: variantId,
  productName: shortMerchandiseName,
  variantName: shortMerchandiseName,
})

/**
 * Unlike the card's own text this is not trimmed: 500 with "g" gives "500 g", and a missing weight
 * gives a single space.
 */
const weight = ({ value, uom = '' }: VLPVariant['netWeight'] = {}) => `${value?.min ?? ''} ${uom}`

/** What of a section's filter and title the events about its products tell. */
const sectionContext = ({ header }: VLPSection, { sizeName }: Listing) => ({
  sectionname: header || 'NA',
  filterapplied: sizeName || 'NA',
})

/**
 * The empty strings keep their keys in the context, since `JSON.stringify` drops a key whose value
 * is undefined.
 */
const cardInfo = (variant: VLPVariant) => ({
  spicyMeter: variant.spiceLevel ?? '',
  imageTag: variant.mediaTags?.[0]?.name ?? '',
  headerTag: variant.headerTag ?? '',
  title: variant.title ?? '',
  image: variant.media?.prImage ?? '',
  descriptionTable: {
    pieces: range(variant.noOfPieces),
    grossWeight: weight(variant.grossWeight),
    netWeight: weight(variant.netWeight),
    cookingTime: range(variant.cookingTime?.value),
  },
})

/**
 * Leaves out the position and the page, which differ between cards and tiles.
 */
const seen = (variant: VLPVariant, listing: Listing) => ({
  ...categoryOf(listing),
  impressionSourceInfo: String(listing.categoryId),
  productId: variant.variantId,
  productName: variant.merchandiseName,
  deliverySlot: variant.nextAvailableBy,
})

const added = (variant: VLPVariant, quantity: number, listing: Listing) => ({
  pageName: 'listingpage',
  ...product(variant),
  clickName: 'addtocart',
  ...categoryOf(listing),
  itemQuantity: quantity,
  source: 'listingpage',
  hasAddOn: variant.hasAddOns,
  deliveryType: variant.deliveryType,
  availability: variant.nextAvailableBy,
})

/** What customers see of products, and put into the cart. The route's event properties win over an event's own. */
export const productEvents = {
  // A card's position goes into `primaryIndex`. The context is one JSON string, so event
  // properties can replace it whole but not a field within it.
  cardSeen: (variant: VLPVariant, index: number, section: VLPSection, listing: Listing, eventProps: Params) =>
    PLPAnalytics(EventType.IMPRESSION_EVENT_TYPE, {
      ...seen(variant, listing),
      primaryIndex: index,
      impressionSource: listing.kind.impressionSource,
      source: listing.kind.impressionSource,
      pageName: listing.kind.pageName,
      context: JSON.stringify({ ...sectionContext(section, listing), productCardInfo: cardInfo(variant) }),
      ...eventProps,
    }),

  // A tile at index 3 is sent as primary 0 and secondary 3. Its context has no card details, and
  // no page name or source is set here.
  tileSeen: (variant: VLPVariant, index: number, section: VLPSection, listing: Listing, eventProps: Params) =>
    PLPAnalytics(EventType.IMPRESSION_EVENT_TYPE, {
      ...seen(variant, listing),
      primaryIndex: 0,
      secondaryIndex: index,
      context: JSON.stringify(sectionContext(section, listing)),
      ...eventProps,
    }),

  // Only the card adds the journey and the short name as source; the tile's event goes without
  // them.
  addedOnCard: (variant: VLPVariant, quantity: number, index: number, listing: Listing, eventProps: Params) =>
    addToCartEvents({
      ...added(variant, quantity, listing),
      sourceInfo: variant.shortMerchandiseName,
      primaryIndex: index,
      context: JSON.stringify({ journey: listing.journey }),
      ...eventProps,
    }),

  addedOnTile: (variant: VLPVariant, quantity: number, index: number, listing: Listing, eventProps: Params) =>
    addToCartEvents({
      ...added(variant, quantity, listing),
      primaryIndex: 0,
      secondaryIndex: index,
      ...eventProps,
    }),
}
