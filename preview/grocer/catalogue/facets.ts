/*
 * Defines the listing filters and tests products against them. Each facet pairs its options with a
 * predicate; attributesOf sends out only ids and labels, and meets turns a chosen id back into its
 * predicate. Both rest on one numbering, facet id times 100 plus the option's position, so
 * reordering options changes what an id means.
 */
import type { Product } from './types'

export type Criterion = { id: number; sub_id: number[] }

type Option = { name: string; isQuick?: boolean; holds(product: Product): boolean }
type Facet = { id: number; name: string; options: Option[] }

/**
 * This criterion id stands for no facet: its values are category ids.
 */
const subCategory = 222

/**
 * The patterns have no global flag, so test keeps no position between products.
 */
const named = (pattern: RegExp) => (product: Product) => pattern.test(product.name)

const common: Facet[] = [
  {
    id: 1,
    name: 'Price',
    options: [
      { name: 'Under ₹200', isQuick: true, holds: ({ price }) => price < 200 },
      { name: '₹200 to ₹400', holds: ({ price }) => price >= 200 && price < 400 },
      { name: '₹400 and above', holds: ({ price }) => price >= 400 },
    ],
  },
  {
    id: 2,
    name: 'Offers',
    options: [
      { name: 'On offer', isQuick: true, holds: ({ discountPercentage }) => discountPercentage > 0 },
      { name: '15% off or more', holds: ({ discountPercentage }) => discountPercentage >= 15 },
    ],
  },
  {
    id: 3,
    name: 'Delivery',
    options: [
      { name: 'Express', isQuick: true, holds: ({ availability }) => availability === 'express' },
      { name: 'In stock', holds: ({ availability }) => availability !== 'soldOut' },
    ],
  },
  {
    id: 4,
    name: 'Pack size',
    options: [
      { name: 'For one or two', holds: ({ serves }) => serves <= 2 },
      { name: 'Family pack', isQuick: true, holds: named(/Family Pack/) },
    ],
  },
]

/**
 * Kept apart from the common facets because attributesOf offers it only for some categories,
 * though meets accepts it for any product.
 */
const cut: Facet = {
  id: 5,
  name: 'Cut',
  options: [
    { name: 'Boneless', isQuick: true, holds: named(/Boneless|Fillet|Mince|Breast|Peeled/) },
    { name: 'Curry cut', isQuick: true, holds: named(/Curry Cut|Bengali Cut|Biryani Cut/) },
    { name: 'Whole', holds: named(/Whole/) },
  ],
}

/**
 * Compared as leading digits, so 1012 counts as part of 10.
 */
const fresh = [10, 20, 30]

const attribute = ({ id, name, options }: Facet) => ({
  id,
  name,
  subAttributes: options.map((option, index) => ({
    subId: id * 100 + index,
    subName: option.name,
    isQuickFilter: Boolean(option.isQuick),
    quickFilterLabel: option.name,
  })),
})

/** The filters that a category offers. */
export const attributesOf = (categoryId: number) => ({
  default: common.map(attribute),
  catSpec: {
    attributes: fresh.some((top) => String(categoryId).startsWith(String(top))) ? [attribute(cut)] : [],
  },
})

/** A product meets a criterion when it has one of the chosen values. */
export function meets(product: Product, { id, sub_id: chosen }: Criterion) {
  // Values are converted first, as includes would not match '10' with 10.
  if (id === subCategory) return chosen.some((category) => product.categories.includes(Number(category)))
  const facet = [...common, cut].find((one) => one.id === id)
  // An unknown facet lets every product through, but an unknown value matches nothing, and so does
  // an empty choice. Value 301 gives 301 - 300 = 1, the 'In stock' option.
  return !facet || chosen.some((value) => facet.options[value - id * 100]?.holds(product))
}
