/*
 * Searches the catalogue by words and answers with one page of products. The word index is built
 * once, when the module loads. searchResults asks find for matches in the given category and, if
 * there are none, in the whole catalogue, and then says that they lie on other shelves. Popular
 * searches come from fixed lists.
 */
import { categoryById } from '../catalogue/categories'
import { products } from '../catalogue/products'
import { attributionOf, listingVariant, memberIcons } from '../catalogue/records'
import type { Product } from '../catalogue/types'
import type { GrocerRequest } from '../types'
import { listed } from './rawMaterialListing'

const SEAFOOD = 20
const COMBOS = 80

/**
 * Splits at anything but Latin letters and digits: 1kg stays one word, ready-to-cook becomes
 * three. Without a match the result would be null, hence the empty list.
 */
const wordsOf = (text: string) => text.toLowerCase().match(/[a-z0-9]+/g) ?? []

const index = products.map((product) => {
  const shelves = product.categories.map((id) => categoryById.get(id)?.name ?? '')
  return { product, name: wordsOf(product.name), all: wordsOf([product.name, ...shelves].join(' ')) }
})

/** What has every word of the query, be it only begun. Names count for more than shelves. */
function find(query: string, categoryId: number) {
  const wanted = wordsOf(query)
  // Each query word must begin some word, in any order: cu chi finds Chicken Curry Cut, hicken
  // does not.
  const has = (words: string[]) => wanted.every((word) => words.some((one) => one.startsWith(word)))
  // The length check is needed because every holds for an empty list, so a blank query would find
  // everything. A categoryId of 0 sets no limit.
  const found = index.filter(({ all, product }) => {
    return wanted.length > 0 && has(all) && (!categoryId || product.categories.includes(categoryId))
  })
  return [...found.filter(({ name }) => has(name)), ...found.filter(({ name }) => !has(name))].map(
    ({ product }) => product,
  )
}

const result = (product: Product) => ({
  ...listingVariant(product),
  quantity: 0,
  isCombo: product.categories[0] === COMBOS ? 1 : 0,
  variantCategoryDetails: attributionOf(product),
  ...(product.discountPercentage === 15 && {
    pricingMessaging: true,
    pricingMessagingData: {
      label: 'Lowest price this month',
      price: product.price,
      mrp: product.basePrice,
      priceDiscount: product.discountPercentage,
      regularPrice: product.basePrice,
    },
  }),
})

/** The kinds of fish among what was found, as cards that lead to all their cuts. */
function groupedCard(found: Product[]) {
  const kinds = new Set(
    found.filter(({ categories }) => categories[0] === SEAFOOD).map((one) => one.categories[2]),
  )
  // Fewer than three kinds give no card at all; of more than seven, the first seven found are
  // shown.
  if (kinds.size < 3) return undefined
  const cards = [...kinds].slice(0, 7).map((id, place) => {
    const category = categoryById.get(id)!
    return { ...listed(category, place), uspDescription: category.name }
  })
  return { title: 'Choose your catch first', catId: SEAFOOD, groupedCardDetails: cards }
}

export function searchResults({ query }: GrocerRequest) {
  const term = query.get('query') ?? ''
  const category = categoryById.get(Number(query.get('cat_ids')))
  // Pages count from 0: page 2 with size 10 shows the matches from 20 to 29, while totalCount
  // covers all pages.
  const page = Number(query.get('page') ?? 0)
  const size = Number(query.get('size') ?? 10)
  const own = find(term, category?.id ?? 0)
  // Searched only when a category was given and held nothing. Matches here therefore prove that
  // category is set, which the assertion on its name below relies on.
  const elsewhere = category && own.length === 0 ? find(term, 0) : []
  const found = elsewhere.length > 0 ? elsewhere : own
  return {
    data: {
      page,
      size,
      message: found.length > 0 ? 'Results found' : 'No results found',
      totalCount: found.length,
      products: found.slice(page * size, (page + 1) * size).map(result),
      groupedCard: elsewhere.length > 0 ? undefined : groupedCard(found),
      crossCategorySearch:
        elsewhere.length > 0
          ? {
              noProductFoundNudge: `No “${term}” in ${category!.name}`,
              noProductFoundSubtext: 'Nothing there goes by that name',
              crossCategoryFoundNudge: `Looking for ${term}`,
              crossCategoryFoundSubtext: 'We have it on our other shelves',
              searchedTerm: term,
            }
          : undefined,
      orvantaDetails: { icons: memberIcons },
    },
  }
}

const favourites: Record<number, string[] | undefined> = {
  20: ['prawns', 'pomfret', 'rohu', 'salmon steaks', 'squid'],
}
const everywhere = [
  'chicken breast',
  'curry cut',
  'prawns',
  'mutton keema',
  'eggs',
  'fish fillet',
  'kebabs',
  'biryani cut',
]

export const popularSearches = ({ query }: GrocerRequest) => ({
  data: {
    results: (favourites[Number(query.get('cat_id'))] ?? everywhere).map((keyword) => ({ keyword })),
  },
})
