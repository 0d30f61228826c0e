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

const drawingOf = (name: string, shelf: Shelf) =>
  looks.find(([pattern]) => pattern.test(name))?.[1] ?? shelf.drawing

const availabilityOf = (index: number): Availability => {
  if (index % 17 === 9) return 'soldOut'
  if (index % 41 === 23) return 'slotsFull'
  if (index % 7 === 5) return 'tomorrow'
  return index % 5 === 3 ? 'today' : 'express'
}

const discounts = [0, 10, 0, 15, 0, 5, 20, 0, 12]

type Item = { name: string; family: string; shelf: Shelf; categories: Product['categories'] }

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

/** Prices, offers and stock follow from the place in the catalogue, so that they are the same on every run. */
function packOf({ name, family, shelf, categories }: Item, index: number, pack: 0 | 1): Product {
  const id = `${family}${pack}`
  const grams = shelf.packs[pack]
  const rupeesPerKilo = shelf.rupeesPerKilo * (1 + ((index * 7) % 11) / 40) * (pack ? 0.95 : 1)
  const basePrice = Math.round((rupeesPerKilo * grams) / 1000)
  const discountPercentage = discounts[(index + pack) % discounts.length]!
  return {
    id,
    family,
    name: pack ? `${name}, Family Pack` : name,
    text: shelf.text,
    categories,
    drawing: drawingOf(name, shelf),
    grams,
    pieces: pack ? undefined : shelf.pieces,
    serves: Math.max(1, Math.round(grams / 150)),
    basePrice,
    price: Math.round(basePrice * (1 - discountPercentage / 100)),
    discountPercentage,
    availability: availabilityOf(index + pack * 3),
    isMemberOffer: index % 3 === 0,
    hasAddOns: productsWithAddOns.includes(id),
  }
}

export const products = items.flatMap((item, index) => [packOf(item, index, 0), packOf(item, index, 1)])

export const productById = new Map(products.map((product) => [product.id, product]))
