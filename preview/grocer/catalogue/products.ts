/*
 * Generates the whole product list from the category tree by arithmetic on each item's position,
 * with no randomness. The tree is flattened into items, each item is combined with three pack
 * sizes, and sizes that make no sense are filtered out. Deals are then copied from the finished
 * list, and productById covers both. Since price, discount and stock hang on the position,
 * inserting one name shifts them for the items after it.
 */
import { productsWithAddOns } from '../../addOns'
import type { Drawing } from '../pictures/drawings'
import { categories } from './categories'
import type { Availability, Product, Shelf } from './types'

/** What a product's name says about its looks, where it differs from its neighbours on the shelf. */
const looks: [RegExp, Drawing][] = [
  [/Liver|Gizzard|Kidney|Brain/, 'offal'],
  [/Salmon|Tuna/, 'salmon'],
  [/Brown|Country Hen Eggs|Speckled/, 'brownEggs'],
  [/Squid/, 'squid'],
  [/Mussels|Clams/, 'shells'],
  [/Steaks/, 'steaks'],
  [/Biryani (?!Cut|Masala)|Biryani$/, 'rice'],
  [/Whole(?=,)|Pomfret (?!and)|Mackerel,|Sardines,/, 'wholeFish'],
  [/Prawns|Scampi/, 'prawns'],
  [/Ribs|Rack|Chops/, 'chops'],
  [/Wings$/, 'wings'],
]

/**
 * The first matching pattern wins. It is given the bare name, without the pack suffix, or the
 * patterns that end in $ would miss family packs.
 */
const drawingOf = (name: string, shelf: Shelf) =>
  looks.find(([pattern]) => pattern.test(name))?.[1] ?? shelf.drawing

/**
 * The checks overlap and the earlier one wins: 26 meets both the first and the third and is sold
 * out.
 */
const availabilityOf = (index: number): Availability => {
  if (index % 17 === 9) return 'soldOut'
  if (index % 41 === 23) return 'slotsFull'
  if (index % 7 === 5) return 'tomorrow'
  return index % 5 === 3 ? 'today' : 'express'
}

/**
 * Indexed by item plus pack, so the sizes of one item can differ in discount.
 */
const discounts = [0, 10, 0, 15, 0, 5, 20, 0, 12]

type Item = { name: string; family: string; shelf: Shelf; categories: Product['categories'] }

/**
 * The family joins the inner category id and the position counted from 1, so it holds for all
 * sizes of an item.
 */
const items: Item[] = categories.flatMap((top) =>
  top.children.flatMap(({ id: shelfId, shelf, children }) =>
    children.flatMap(({ id, name: innerName }) =>
      shelf.inner[innerName]!.map((name, position) => ({
        name,
        family: `${id}${position + 1}`,
        shelf,
        categories: [top.id, shelfId, id] as Product['categories'],
      })),
    ),
  ),
)

/**
 * The position in this list is the last digit of a product id, so new sizes belong at the end.
 */
const packs = [
  { suffix: '', weight: ({ packs }: Shelf) => packs[0], priceFactor: 1 },
  { suffix: ', Family Pack', weight: ({ packs }: Shelf) => packs[1], priceFactor: 0.95 },
  { suffix: ', Trial Pack', weight: ({ packs }: Shelf) => packs[0] / 2, priceFactor: 1.05 },
]

/** Prices, offers and stock follow from the place in the catalogue, so that they are the same on every run. */
function packOf({ name, family, shelf, categories }: Item, index: number, pack: number): Product {
  const { suffix, weight, priceFactor } = packs[pack]!
  const id = `${family}${pack}`
  const grams = weight(shelf)
  // The spread runs from 1 to 1.25. Item 1 on a shelf at 340 gets 1.175, or 399.5 a kilo; 500 g
  // rounds to 200, and 10% off makes 180.
  const rupeesPerKilo = shelf.rupeesPerKilo * (1 + ((index * 7) % 11) / 40) * priceFactor
  const basePrice = Math.round((rupeesPerKilo * grams) / 1000)
  const discountPercentage = discounts[(index + pack) % discounts.length]!
  return {
    id,
    family,
    name: name + suffix,
    text: shelf.text,
    categories,
    drawing: drawingOf(name, shelf),
    grams,
    pieces: pack === 0 ? shelf.pieces : undefined,
    serves: Math.max(1, Math.round(grams / 150)),
    basePrice,
    price: Math.round(basePrice * (1 - discountPercentage / 100)),
    discountPercentage,
    availability: availabilityOf(index + pack * 3),
    isMemberOffer: index % 3 === 0,
    hasAddOns: productsWithAddOns.includes(id),
  }
}

/** Everything in its usual pack comes first, the other sizes behind it. */
export const products = packs
  .flatMap((_, pack) => items.map((item, index) => packOf(item, index, pack)))
  .filter(({ grams, name }) => grams >= 100 && !/Whole .*Trial/.test(name))

/** The last packs of the day, which the cart alone offers. */
export const deals: Product[] = products
  .filter(({ availability, categories }) => availability === 'express' && categories[0] === 20)
  .slice(0, 4)
  .map((product, index) => {
    // The last one is a gift.
    const discountPercentage = index === 3 ? 100 : 40
    const price = Math.round(product.basePrice * (1 - discountPercentage / 100))
    // The prefix keeps a deal from replacing the product it copies in productById.
    return { ...product, id: `8${product.id}`, price, discountPercentage }
  })

/**
 * Deals are found here by id but are absent from products, so recommendations do not show them.
 */
export const productById = new Map([...products, ...deals].map((product) => [product.id, product]))
