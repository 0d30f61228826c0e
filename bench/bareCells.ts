import { products } from '../preview/grocer/catalogue/products'
import { listingVariant } from '../preview/grocer/catalogue/records'
import type { Product } from '../preview/grocer/catalogue/types'
import type { BareCell } from './bare/cells'

const rupees = (amount: number) => `₹${amount}`
const stock: Partial<Record<Product['availability'], string>> = {
  soldOut: 'Out of Stock',
  slotsFull: 'Slots Unavailable',
}

function cellOf(product: Product): BareCell {
  const { id, name, text, grams, pieces, serves, availability, discountPercentage } = product
  const shown = listingVariant(product)
  const isSoldOut = availability === 'soldOut'
  const isDiscounted = discountPercentage > 0
  return {
    id,
    picture: shown.media.thumbnail,
    name,
    text,
    weight: [`${grams} g `, pieces && `${pieces} pieces `, `serves ${serves}`].filter(Boolean).join(' | '),
    availability: isSoldOut ? 'Sold out' : shown.nextAvailableBy,
    availabilityIcon: isSoldOut ? undefined : shown.icon,
    isIconWide: availability === 'express',
    stock: stock[availability],
    tag: isSoldOut ? undefined : shown.primaryTag?.imageUrl,
    price: rupees(product.price),
    struckPrice: isDiscounted ? rupees(product.basePrice) : undefined,
    percentage: isDiscounted ? `${discountPercentage}% off` : undefined,
    memberPrice:
      shown.orvantaProductDetails && !isSoldOut
        ? rupees(shown.orvantaProductDetails.effectivePrice)
        : undefined,
    hint: product.hasAddOns && !isSoldOut ? 'Choose more' : undefined,
  }
}

/** The products of the grocer's benchmark listing, ready to be drawn. */
export const bareCells = (count: number) => products.slice(0, count).map(cellOf)
