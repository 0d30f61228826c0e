import type { Amount, ListingVariant } from '@/shop/product/records'
import { toNumber, wholeRupees } from './rupees'

export type Prices = { basePrice?: Amount; discountedPrice?: Amount; discountPercentage?: Amount }

/**
 * `price` is what the customer pays, if that is known; the other two are there where there is a discount to show.
 */
export type PriceDecision = { price?: number; struckPrice?: number; percentage?: number }

type Rounding = {
  /** Whether prices that differ by less than a rupee are the same price. */
  equality?: 'rounded' | 'asSent'
  percentage?: 'rounded' | 'asSent'
}

/** Without a price a product can't be added to the cart. */
export const hasPrice = ({ basePrice, discountedPrice, pricingMessagingData: message }: ListingVariant) =>
  [basePrice, discountedPrice, message?.price, message?.regularPrice, message?.mrp].some(
    (amount) => toNumber(amount) > 0,
  )

/** For small cards: the selling price, as it was sent, even where there is no discount to show. */
export function sellingPrice({ basePrice, discountedPrice, discountPercentage }: Prices): PriceDecision {
  const base = toNumber(basePrice) || undefined
  const price = toNumber(discountedPrice)
  const percentage = toNumber(discountPercentage)
  if (percentage > 0 && discountedPrice !== undefined) return { price, struckPrice: base, percentage }
  return { price: price || base }
}

/**
 * One price, or a price with the struck one and the percentage. Prices are whole rupees in any case. Where only one of
 * them is known, it is the price.
 */
export function priceDecision(
  { basePrice, discountedPrice, discountPercentage }: Prices,
  { equality = 'rounded', percentage: percentageRounding = 'asSent' }: Rounding = {},
): PriceDecision {
  const base = wholeRupees(basePrice)
  const paid = discountedPrice ?? basePrice
  const discounted = wholeRupees(paid)
  const percentage =
    percentageRounding === 'rounded' ? wholeRupees(discountPercentage) : toNumber(discountPercentage)
  const isOnePrice = equality === 'rounded' ? base === discounted : basePrice === paid

  if (isOnePrice || percentage === 0) return { price: base || discounted || undefined }
  return { price: discounted, struckPrice: base || undefined, percentage }
}
