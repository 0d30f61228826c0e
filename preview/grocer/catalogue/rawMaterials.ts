/*
 * Presents an inner category as if it were a product, with aliases, a picture and the lowest price
 * per kilo among its packs.
 */
import { cutoutUrl } from '../pictures/picture'
import { categoryById } from './categories'
import { products } from './products'

/**
 * Keyed by category name; other categories get undefined.
 */
const aliases: Record<string, string[]> = {
  Rohu: ['Rui', 'Kannadi Kendai', 'Rahu'],
  Katla: ['Catla', 'Botcha', 'Thoppa Meen'],
  Crab: ['Kekda', 'Nandu'],
}

/** An inner category, such as one kind of fish, as the product that its masthead is about. */
export function rawMaterial(id: string) {
  const category = categoryById.get(Number(id))
  // Only the third id is compared, so a department or shelf id finds nothing and the function
  // returns undefined. A 500 g pack at 180 counts as 360 a kilo.
  const cuts = products.filter(({ categories }) => categories[2] === category?.id)
  if (!category || cuts.length === 0) return
  const price = Math.min(...cuts.map((cut) => Math.round((cut.price * 1000) / cut.grams)))
  return {
    merchandiseName: category.name,
    rmDetails: {
      productId: id,
      merchandiseName: category.name,
      alias: aliases[category.name],
      vlpMedia: {
        bgMedia: [{ color: category.department.tint }],
        fgMedia: [{ url: cutoutUrl(category.shelf.drawing, id), type: 'IMAGE' }],
      },
      pricePerGrossWeight: { infoText: 'Starting at', price, spPerGrossKg: price - 20, uom: 'kg' },
      inwardText: 'Came in this morning',
    },
  }
}
