/*
 * Translates catalogue products into the field names that listing and product page answers share.
 * listingVariant is the centre: it merges in the delivery record, adds a tag from 20% discount
 * upwards, and adds member prices only for member offers. Weight and servings go out as text,
 * while prices stay numbers.
 */
import { pictureUrl, signUrl } from '../pictures/picture'
import type { Availability, Product } from './types'

/** How the services put a product's availability. */
const deliveries: Record<
  Availability,
  { deliveryType: string; nextAvailableBy: string; expressType?: string }
> = {
  express: { deliveryType: 'EXPRESS', nextAvailableBy: 'Today in 30 mins', expressType: 'SUPER_EXPRESS' },
  today: { deliveryType: 'TODAY_SCHEDULED', nextAvailableBy: 'Today, 6 PM - 8 PM' },
  tomorrow: { deliveryType: 'FUTURE_SCHEDULED', nextAvailableBy: 'Tomorrow, 6 AM - 8 AM' },
  soldOut: { deliveryType: 'OOS', nextAvailableBy: '' },
  slotsFull: { deliveryType: 'All_SLOTS_FULL', nextAvailableBy: 'All slots are full' },
}

/**
 * The record is spread into a new object, so adding the icon leaves the shared table as it was.
 * Only express has its own sign; even sold out gets the clock.
 */
export const deliveryOf = ({ availability }: Product) => ({
  ...deliveries[availability],
  icon: signUrl(availability === 'express' ? 'express' : 'clock'),
})

/** Where the apps look up the journey that a product belongs to. */
export const attributionOf = ({ categories: [id] }: Product) => [
  { treeId: 'sba-4IgyvaliVcAw', categories: [{ id }] },
]

/**
 * 900 stays '900 g', 1000 becomes '1 kg' and 1500 becomes '1.5 kg'.
 */
export const weightText = (grams: number) => (grams < 1000 ? `${grams} g` : `${grams / 1000} kg`)

/** The product as the listing answers and everything that draws product cards know it. */
export const listingVariant = (product: Product) => ({
  variantId: product.id,
  merchandiseName: product.name,
  productDescriptors: { uspDescription: product.text },
  media: {
    images: [pictureUrl(product.drawing, product.id), pictureUrl(product.drawing, `${product.id}-close`)],
    thumbnail: pictureUrl(product.drawing, product.id),
    prImage: pictureUrl(product.drawing, product.id),
  },
  weightAndPieces: {
    netWeight: String(product.grams),
    unit: 'g',
    displayWeight: { value: weightText(product.grams) },
    pieces: product.pieces,
    serves: String(product.serves),
  },
  ...deliveryOf(product),
  basePrice: product.basePrice,
  discountedPrice: product.price,
  discountPercentage: product.discountPercentage,
  pricingId: `price-${product.id}`,
  hasAddOns: product.hasAddOns,
  ...(product.discountPercentage >= 20 && { primaryTag: { imageUrl: signUrl('bestseller') } }),
  ...(product.isMemberOffer && { orvantaProductDetails: memberPrice(product) }),
})

/**
 * Declared after listingVariant, which works because it is read only when that function runs;
 * calling listingVariant while this module is still loading would fail for a member offer.
 */
const memberPrice = ({ price }: Product) => {
  // The cashback is rounded first and then subtracted, so the two amounts add up to the price: 184
  // gives 18 and 166.
  const cashbackAmount = Math.round(price * 0.1)
  return { effectivePrice: price - cashbackAmount, cashbackAmount }
}

/** What stands beside a price for members, numbered as the cards look for it. */
export const memberIcons = (['lock', 'badge', 'chevron'] as const).map((name, index) => ({
  id: index + 1,
  url: signUrl(name),
}))
