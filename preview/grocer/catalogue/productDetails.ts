/*
 * Builds the answer for one product page from the catalogue, the department's facts and the shared
 * price and delivery records. productDetails looks the product up, fills an object with one entry
 * per widget, and at the end turns that object into a list of type and value pairs. Parts without
 * data become false or undefined on the way and leave as null. Recommendations use the same small
 * helpers for weight, pieces, price and delivery, so both places show a product alike.
 */
import { clothUrl, cutoutUrl, pictureUrl, signUrl } from '../pictures/picture'
import { factsOf } from './facts'
import { categoryById } from './categories'
import { productById, products } from './products'
import { attributionOf, deliveryOf, listingVariant } from './records'
import type { Product } from './types'

/** Beside the lock, the badge and the chevron stand marks that only other pages look for. */
const icons = (['lock', 'badge', 'membership', 'coupon', 'chevron'] as const).map((name) => ({
  url: signUrl(name),
}))

const piecesOf = ({ pieces }: Product) => {
  // '12-16' gives 12 and 16, and '6' leaves the maximum undefined. Missing pieces become an empty
  // string, which Number turns into 0.
  const [min, max] = (pieces ?? '').split('-').map(Number)
  // Both undefined and NaN fall back to 0 here.
  return { min: min || 0, max: max || 0 }
}

/**
 * Rounds to the nearest 10 g, which suits a derived gross weight: 480 g at a share of 0.7 is 685.7
 * g and is given as 690.
 */
const weight = (grams: number) => ({ value: { min: Math.round(grams / 10) * 10 }, uom: 'g' })

const pricesOf = (product: Product) => {
  // Taken from the listing's record so that the page and the cards cannot disagree on a price. The
  // member details are undefined when the product has no member offer.
  const { basePrice, discountedPrice, discountPercentage, orvantaProductDetails } = listingVariant(product)
  return { basePrice, discountedPrice, discountPercentage, orvantaProductDetails }
}

/** As the product page's rail gets it. The service has no picture of the products in jars. */
const recommended = (product: Product) => ({
  productId: product.family,
  variantId: product.id,
  displayName: product.name,
  media: { thumbnail: { url: product.drawing === 'jar' ? null : pictureUrl(product.drawing, product.id) } },
  productWeight: weight(product.grams),
  noOfPieces: piecesOf(product),
  ...pricesOf(product),
  ...deliveryOf(product),
  variantCategoryDetails: attributionOf(product),
})

/** Others of the department, one of each kind, and a jar that goes with everything. */
function recommendedWith({ family, categories: [department] }: Product) {
  // Leaving out names that end in a pack suffix keeps just the usual sizes, so one product does
  // not appear three times.
  const others = products.filter(
    (other) => other.categories[0] === department && other.family !== family && !/,.*Pack$/.test(other.name),
  )
  // Takes positions 1, 5, 9 and so on, up to six, which spreads the choice over the shelves. A
  // small department gives fewer.
  return [
    ...others.filter((_, index) => index % 4 === 1).slice(0, 6),
    ...products.filter(({ drawing }) => drawing === 'jar').slice(0, 1),
  ]
}

/** What the service knows of one product, as the widgets of its page. */
export function productDetails(id: string) {
  const product = productById.get(id)
  // An unknown id gives an answer of another shape, without data, instead of an exception.
  if (!product) return { status: 'error', message: 'This product is no longer available' }

  const { name, text, drawing, categories, grams } = product
  const [departmentId, shelfId] = categories
  // The defaults let the maps below run for departments that leave facts out.
  const { highlights = [], sources = [], nutrition = [], cleanedShare } = factsOf(categories)
  // A department with more than two shelves gets three pictures for each product, the others one.
  const images = categoryById.get(departmentId)!.children.length > 2 ? [id, `${id}-2`, `${id}-3`] : [id]
  const widgets = {
    header: {
      title: categoryById.get(shelfId)?.name,
      merchandiseName: name,
      variantName: `${name}, ${grams} g`,
      uspDescription: text,
    },
    masthead: {
      media: {
        images: images.map((picture) => cutoutUrl(drawing, picture)),
        backgroundMedia: [{ type: 'image', url: clothUrl(departmentId), displayOrder: 1 }],
      },
      inwardText: cleanedShare && 'Came in this morning',
    },
    pricingInfo: { ...pricesOf(product), ...deliveryOf(product) },
    description: {
      headers: {
        grossWeightHeader: 'Gross',
        netWeightHeader: cleanedShare && 'Net',
        piecesHeader: 'Pieces',
      },
      grossWeight: cleanedShare && weight(grams / cleanedShare),
      netWeight: weight(grams),
      noOfPieces: piecesOf(product),
      highlights: highlights.map(([sign, description], order) => ({
        order,
        iconType: 'image',
        iconUrl: signUrl(sign),
        description,
      })),
    },
    // The apps learn to draw these one day.
    recipes: { header: 'Cook it tonight', recipes: [{ title: `${name} in butter and garlic` }] },
    usp: {
      sourcingTags: sources.map(([sign, caption, subCaption], order) => ({
        order,
        caption,
        subCaption,
        iconType: 'image',
        iconUrl: signUrl(sign),
      })),
    },
    nutritionalInfo: nutrition.length > 0 && {
      header: 'Nutrition in 100 g',
      nutritionalInfo: nutrition.map(([nutrientType, nutrientVal, uom], order) => ({
        order,
        nutrientType,
        nutrientVal,
        uom,
        status: 'MEDIUM',
      })),
    },
    recommendedProducts: {
      header: 'You may also like',
      products: recommendedWith(product).map(recommended),
    },
  }
  // Widgets keep the order in which they are written above.
  return {
    data: {
      widgets: Object.entries(widgets).map(([type, value]) => ({ type, value: value || null })),
      orvantaDetails: { cashbackPercentage: 10, icons },
    },
  }
}
