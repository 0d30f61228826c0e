import { products, productById } from './products'
import { listingVariant } from './records'

/** What the shop suggests after a product with add-ons went into the cart, by kind of suggestion. */
export function associationsOf(productId: string) {
  if (!productById.get(productId)?.hasAddOns) return []
  const shelves = [
    { identifier: 1, shelf: 703 },
    { identifier: 2, shelf: 601 },
  ]
  return shelves.map(({ identifier, shelf }) => ({
    primaryVariant: { id: productId },
    associationType: { identifier },
    associatedVariant: products
      .filter(({ categories, availability }) => categories[1] === shelf && availability === 'express')
      .slice(0, 5)
      .map((product) => ({ products: [listingVariant(product)], pricingId: `price-${product.id}` })),
  }))
}
