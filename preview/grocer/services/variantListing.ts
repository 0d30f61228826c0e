/*
 * Answers two listing requests from the preview's catalogue: the packs of one category, sorted
 * into sections, and the inner categories of a larger one, each with its packs. Both first settle
 * on a category, falling back to a fixed one, then narrow it by the query and turn products into
 * variants with the same helper. Fish and dishes take different paths: fish get sections by cut
 * and a size filter, dishes get one section with cooking facts. Nothing is kept between requests,
 * so the same request gives the same answer while the catalogue stays as it is.
 */
import { type Category, categoryById } from '../catalogue/categories'
import { products } from '../catalogue/products'
import { rawMaterial } from '../catalogue/rawMaterials'
import { listingVariant, memberIcons } from '../catalogue/records'
import type { Product } from '../catalogue/types'
import { animationUrl, backdropUrl, cutoutUrl, pictureUrl, signUrl } from '../pictures/picture'
import type { GrocerRequest } from '../types'
import { footerOf, innermost, layoutOf, quickFilter, wantedCategories } from './rawMaterialListing'

/** The animal that a pack is cut from, by the last digit of the product's id. */
const sizes = [
  { name: 'Medium', weight: '1 - 2 kg', length: '35 - 45 cm' },
  { name: 'Large', weight: '2 - 3 kg', length: '45 - 60 cm' },
  { name: 'Small', weight: '0.5 - 1 kg', length: '20 - 35 cm' },
]

/**
 * Packs of one cut differ in this ending, so it has to go before a name can head a whole section:
 * "Fillet, Family Pack" becomes "Fillet".
 */
const plainName = ({ name }: Product) => name.replace(/, (Family|Trial) Pack$/, '')
/**
 * The last digit is an index into `sizes`, so 101110 is Medium and an id ending in 2 is Small. Ids
 * that come here must end in 0, 1 or 2. The very object from `sizes` is returned, which lets
 * `sizeFilter` compare by identity.
 */
const sizeOf = ({ id }: Product) => sizes[Number(id.at(-1))]!
/**
 * The first entry of `categories` decides between fish and dish; the third one names the cut and
 * is what the query filters by.
 */
const isReadyToCook = ({ categories }: Product) => categories[0] === 40
const isFish = ({ categories }: Product) => categories[0] === 20
const isSoldOut = ({ availability }: Product) => availability === 'soldOut'

const headers = {
  grossWeightHeader: 'Before cleaning',
  netWeightHeader: 'After cleaning',
  piecesHeader: 'Pieces',
}
const dishHeaders = { netWeightHeader: 'Net weight', piecesHeader: 'Pieces', cookingTimeHeader: 'Ready in' }

/**
 * The undefined entry is deliberate: every fourth family number shows no spice level.
 */
const spiceLevels = ['Mild', 'Medium', 'Hot', undefined]

/**
 * Derives steady facts from the family number, so all packs of one dish agree. Family 5 gives 5 %
 * 3 = 2, hence 12 to 16 minutes, 5 % 4 = 1, hence Medium, and no tag, as only multiples of 3 are
 * new.
 */
const dishFacts = ({ family }: Product) => {
  const place = Number(family)
  return {
    cookingTime: { value: { min: 8 + (place % 3) * 2, max: 12 + (place % 3) * 2 }, uom: 'mins' },
    spiceLevel: spiceLevels[place % 4],
    headerTag: place % 3 === 0 ? 'New recipe' : undefined,
  }
}

/**
 * Every section builds its entries here. The fields written after `listingVariant` replace any of
 * the same name, and the facts for dishes or fish come last, so they win over both. A pack of 500
 * g is listed as 625 g before cleaning.
 */
function variant(product: Product) {
  const { grams, pieces = '', categories } = product
  // "8-10" gives 8 and 10, and "6" gives 6 with no maximum. Without pieces the empty text turns
  // into 0, which is falsy, so `noOfPieces` is left undefined below.
  const [min, max] = pieces.split('-').map(Number)
  const { name: size, weight } = sizeOf(product)
  return {
    ...listingVariant(product),
    shortMerchandiseName: plainName(product),
    grossWeight: { value: { min: Math.round(grams * 1.25) }, uom: 'g' },
    netWeight: { value: { min: grams }, uom: 'g' },
    noOfPieces: min ? { min, max } : undefined,
    cutCategorization: categoryById.get(categories[2])?.name,
    ...(isReadyToCook(product) && dishFacts(product)),
    ...(isFish(product) && { title: `${size} fish (${weight})`, animalSize: `${size} (${weight})` }),
  }
}

/**
 * The caller chooses what counts as bought; these products also appear again in their own
 * sections.
 */
const previouslyBought = (bought: Product[]) => ({
  id: 'previouslyBought',
  header: 'Previously bought',
  type: 'previouslyBought',
  count: bought.length,
  showOnTabsEnabled: true,
  variants: bought.map(variant),
  ...headers,
  media: [{ usage: 'icon', type: 'image', url: signUrl('leaf') }],
})

/**
 * Present even when nothing is sold out, then with a count of 0 and no variants.
 */
const soldOut = (missed: Product[]) => ({
  id: 'soldOut',
  header: 'Sold Out',
  description: 'Back with one of the next boats',
  type: 'OOS',
  count: missed.length,
  showOnTabsEnabled: true,
  variants: missed.map(variant),
  media: [{ usage: 'bgAsset', gradient: ['#F3F3F5', '#FCFAF7'] }],
})

/** One section for each cut of a fish, in all its sizes. */
const cuts = (found: Product[]) =>
  [...new Set(found.map(({ family }) => family))].map((id) => {
    // The ids were taken from `found` itself, so there is at least one pack for each, and the
    // first one can lend its name and text to the section.
    const packs = found.filter(({ family }) => family === id)
    return {
      id,
      header: plainName(packs[0]!),
      description: packs[0]!.text,
      type: 'cut',
      count: packs.length,
      showOnTabsEnabled: true,
      variants: packs.map(variant),
      ...headers,
      media: [],
    }
  })

const dishes = (found: Product[]) => ({
  id: 'dishes',
  header: 'Ready to cook',
  type: 'rtc',
  count: found.length,
  showOnTabsEnabled: true,
  variants: found.map(variant),
  ...dishHeaders,
  media: [],
})

/**
 * Takes the products before any size is chosen, so that choosing one size doesn't make the others
 * look unavailable. A size counts as available when at least one pack of it isn't sold out.
 */
function sizeFilter({ name, shelf }: Category, found: Product[]) {
  // One drawing serves all the choices; only the texts differ.
  const image = cutoutUrl(shelf.drawing, 'size')
  return {
    name: 'SIZE',
    title: `How big a ${name.toLowerCase()}?`,
    childFilters: [
      { identifier: 'all', name: 'All sizes', grossWeight: { displayWeight: '0.5 - 3 kg' }, image, url: '' },
      ...[sizes[2]!, sizes[0]!, sizes[1]!].map((size) => ({
        identifier: size.name.toLowerCase(),
        name: size.name,
        grossWeight: { displayWeight: size.weight },
        sizeInCm: { displaySize: size.length },
        imageV2: image,
        variantsAvailability: found.some((one) => sizeOf(one) === size && !isSoldOut(one)),
        url: `size:${size.name}`,
      })),
    ],
  }
}

/**
 * Media for the masthead of fish; dishes get `mastheadCarousel` under another key instead.
 */
const freshnessStory = ({ shelf }: Category) => [
  { type: 'image', url: pictureUrl(shelf.drawing, 'story') },
  { type: 'video', url: '/media/catch.mp4' },
  { type: 'lottie', url: animationUrl(signUrl('leaf')), label: 'See how fresh' },
]

const mastheadCarousel = ({ shelf }: Category) => [
  {
    id: 1,
    order: 1,
    type: 'image',
    primaryUrl: cutoutUrl(shelf.drawing, 'masthead'),
    secondaryUrl: backdropUrl('kitchen'),
  },
  { id: 2, order: 2, type: 'video', primaryUrl: '/media/catch.mp4', secondaryUrl: backdropUrl('sea') },
  { id: 3, order: 3, type: 'lottie', primaryUrl: '/media/boat.json', secondaryUrl: backdropUrl('sea') },
]

const membershipDetails = { cashbackPercentage: 10, icons: memberIcons, isAddedToCart: false }

/**
 * A product lists its categories at several levels, so an outer category finds the products of its
 * inner ones too.
 */
const within = ({ id }: Category) => products.filter(({ categories }) => categories.includes(id))

/** A category outside the tree with as many sections of ten as its number says: for measurements. */
const benchmark = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    ...cuts(products.slice(index * 5, index * 5 + 1))[0]!,
    id: `section-${index}`,
    header: `Section ${index + 1}`,
    count: 10,
    variants: products.slice(index * 5, index * 5 + 10).map(variant),
  }))

/** All sizes and cuts of one fish, or all dishes of one kind, in sections. */
export function variantListing({ query, body }: GrocerRequest) {
  const { catId, productId } = body
  // The product id wins over the category id. A missing one becomes NaN, which finds nothing, so
  // the next is tried. `catId` is looked up unconverted and has to be a number already.
  const category = categoryById.get(Number(productId)) ?? categoryById.get(catId) ?? categoryById.get(2011)!
  const isDish = category.department.display === 'RTC'
  // Reads back what `sizeFilter` wrote into its `url`: "size:Small" gives "Small". The name must
  // match exactly, capital included; without it, all sizes pass.
  const size = /size:(\w+)/.exec(query.get('searchQuery') ?? '')?.[1]
  const isWanted = wantedCategories(query)
  // Kept apart from `found`, because the size filter has to describe the whole category and not
  // the current choice.
  const all = within(category)
  // A product must pass both the size and the category filter; the latter looks at its third
  // category.
  const found = all.filter(
    (product) =>
      (!size || sizeOf(product).name === size) && isWanted(categoryById.get(product.categories[2])!),
  )
  // Sold out packs leave the cuts and gather in a section of their own at the end, so no pack is
  // in both.
  const available = found.filter((product) => !isSoldOut(product))
  const missed = found.filter(isSoldOut)
  const material = rawMaterial(String(category.id))
  // A `catId` above 9000 skips the usual sections: 9003 asks for three benchmark ones. The
  // masthead and the filters still follow the category found above. An odd category id gets the
  // old masthead, an even one the new.
  return {
    data: {
      widgets:
        catId > 9000
          ? benchmark(catId - 9000)
          : isDish
            ? [dishes(available), soldOut(missed)]
            : [previouslyBought(available.slice(0, 3)), ...cuts(available), soldOut(missed)],
      filters: all.some(isFish) ? [sizeFilter(category, all)] : [],
      quickFilters: isDish ? category.children.map(quickFilter) : [],
      masthead: {
        experienceType: category.id % 2 ? 'OLD' : 'NEW',
        productDetails: {
          type: isDish ? 'rtc' : 'rm',
          merchandiseName: category.name,
          rmDetails: {
            ...material?.rmDetails,
            ...(isDish
              ? { mastheadCarousel: mastheadCarousel(category) }
              : { mastheadMedia: freshnessStory(category) }),
          },
        },
      },
      orvantaDetails: membershipDetails,
      rmlpFooterData: footerOf(category),
    },
  }
}

const material = (category: Category) => {
  const { id, name, shelf } = category
  // Unlike the sections of `variantListing`, these include packs that are sold out.
  const variants = within(category)
  return {
    type: category.department.display === 'RTC' ? 'rtc' : 'rm',
    merchandiseName: name,
    version: 'v2',
    rmDetails: {
      productId: String(id),
      shortDescription: String(id),
      archetype: shelf.name,
      alias: rawMaterial(String(id))?.rmDetails.alias,
      variations: variants.map((product) => ({ name: sizeOf(product).name, value: product.name })),
      variants: variants.map(variant),
      media: { fgMedia: [{ url: cutoutUrl(shelf.drawing, String(id)) }] },
    },
  }
}

/** The raw materials of a whole category, each with the first of its cuts. */
export function collectionListing({ query, body }: GrocerRequest) {
  const category = categoryById.get(body.catId) ?? categoryById.get(20)!
  const isDish = category.department.display === 'RTC'
  // One predicate serves both listings: here it tests the inner categories themselves, there the
  // third category of each product.
  const shown = innermost(category).filter(wantedCategories(query))
  // Fish begin with one earlier purchase, taken from the first category shown; dishes go straight
  // to their categories.
  return {
    data: {
      widgets: [...(isDish ? [] : [previouslyBought(within(shown[0]!).slice(0, 1))]), ...shown.map(material)],
      headers: isDish ? dishHeaders : headers,
      masthead: { productDetails: { merchandiseName: category.name } },
      layout: { data: layoutOf(category) },
      quickFilters: category.children.map(quickFilter),
      filters: [],
      orvantaDetails: membershipDetails,
      rmlpFooterData: footerOf(category),
    },
  }
}
