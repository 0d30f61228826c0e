import type { Amount } from '@/shop/product/records'
import { toNumber, wholeRupees } from './rupees'

export type Prices = { basePrice?: Amount; discountedPrice?: Amount; discountPercentage?: Amount }

/** `price` is what the customer pays; the other two are there where there is a discount to show. */
export type PriceDecision = { price: number; struckPrice?: number; percentage?: number }

type Rounding = {
  /** Whether prices that differ by less than a rupee are the same price. */
  equality?: 'rounded' | 'asSent'
  percentage?: 'rounded' | 'asSent'
}

/** For small cards: the selling price, as it was sent, even where there is no discount to show. */
export function sellingPrice({ basePrice, discountedPrice, discountPercentage }: Prices): PriceDecision {
  const price = toNumber(discountedPrice)
  const percentage = toNumber(discountPercentage)
  return percentage > 0 ? { price, struckPrice: toNumber(basePrice) || undefined, percentage } : { price }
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

  if (isOnePrice || percentage === 0) return { price: base || discounted }
  return { price: discounted, struckPrice: base || undefined, percentage }
}
