/*
 * Answers the requests with which a customer finds products, and those that advertise the
 * membership. A listing goes through three steps: matching picks the products by category and
 * criteria, these become rows of single variants or groups, and the requested page is cut from the
 * rows. The count route uses the same matching, so its filters agree with those of the listing,
 * but it counts products where the listing counts rows. Other routes hand over to the catalogue,
 * the search or the variant listings.
 */
import { associationsOf } from '../catalogue/associations'
import { categoryById } from '../catalogue/categories'
import { attributesOf, meets, type Criterion } from '../catalogue/facets'
import { productDetails } from '../catalogue/productDetails'
import { products } from '../catalogue/products'
import { rawMaterial } from '../catalogue/rawMaterials'
import { listingVariant, memberIcons } from '../catalogue/records'
import type { Product } from '../catalogue/types'
import { membership, plans } from '../membership'
import { bannerUrl, pictureUrl, signUrl } from '../pictures/picture'
import type { GrocerRequest, Routes } from '../types'
import { rawMaterialListing } from './rawMaterialListing'
import { popularSearches, searchResults } from './search'
import { collectionListing, variantListing } from './variantListing'

/** Categories outside the tree that list this many single products on one page: for measurements. */
const benchmarkSizes: Record<number, number | undefined> = { 9020: 20, 9500: 500 }

/**
 * An id outside the category tree, or a missing one, gives all products instead of none. The
 * benchmark categories get their products this way.
 */
const inCategory = (categoryId: number) =>
  categoryById.has(categoryId)
    ? products.filter(({ categories }) => categories.includes(categoryId))
    : products

/**
 * A productId that names a category takes precedence over cat_id. A product has to meet every
 * criterion, and without a filter in the body all products of the category pass.
 */
const matching = ({ query, body }: GrocerRequest) => {
  const criteria: Criterion[] = body.filter ?? []
  const rawMaterialId = Number(query.get('productId'))
  return inCategory(categoryById.has(rawMaterialId) ? rawMaterialId : Number(query.get('cat_id'))).filter(
    (product) => criteria.every((one) => meets(product, one)),
  )
}

/**
 * Wraps a single product in a list, so that single rows and groups have the same products field.
 */
const variantRow = (product: Product) => ({ type: 'variant', products: [listingVariant(product)] })

/**
 * Chooses the families by number, such as 3, 9 and 15, so the same ones are grouped on every
 * request.
 */
const isGrouped = ({ family }: Product) => Number(family) % 6 === 3

/** Some products stand in one group with their other pack sizes. */
const groupedRows = (found: Product[]) =>
  found.flatMap((product) => {
    // Members are looked for among the found products only, so a filter can shrink a group or
    // break it up.
    const members = isGrouped(product) ? found.filter(({ family }) => family === product.family) : []
    // A lone member is shown as an ordinary row, since a group of one has no other sizes to offer.
    if (members.length < 2) return [variantRow(product)]
    // The group stands where its first member was found, and the later members add no row. With
    // A1, B, A2 found, the result is the group of A1 and A2, then B.
    if (members[0] !== product) return []
    return [
      {
        type: 'group',
        id: `group-${product.family}`,
        merchandiseName: product.name,
        uspDescription: `One product, ${members.length} sizes`,
        groupImg: pictureUrl(product.drawing, product.id),
        products: members.map(listingVariant),
      },
    ]
  })

const bannerOf = (categoryId: number) => ({
  layoutName: 'large1',
  type: 'PAGE',
  widgetMappings: [{ id: categoryId, mediaType: 'IMAGE', appImage: bannerUrl(categoryId) }],
})

function listing(request: GrocerRequest) {
  const { query } = request
  const categoryId = Number(query.get('cat_id'))
  const productDetails = rawMaterial(query.get('productId') ?? '')
  const category = categoryById.get(categoryId)
  // Set only for the benchmark categories. It then overrides the requested size and switches
  // grouping off, so that a page holds single products.
  const benchmarkSize = benchmarkSizes[categoryId]
  const found = matching(request)
  const rows =
    query.get('groupEnabled') === 'true' && !benchmarkSize ? groupedRows(found) : found.map(variantRow)
  const size = benchmarkSize ?? Number(query.get('size') ?? 10)
  // Pages count from 0: page 2 with a size of 10 starts at row 20. Cutting comes after grouping,
  // so a group takes one place on the page and is never split between two.
  const start = Number(query.get('page') ?? 0) * size
  return {
    data: {
      products: {
        data: rows.slice(start, start + size),
        totalCount: rows.length,
        size,
        viewType: query.get('viewType') ?? 'DEFAULT',
        productDetails,
      },
      layout: { data: { widgets: category ? [bannerOf(category.id)] : [] }, experienceType: 'OLD' },
      categoryBgDetails: { color: category?.department.tint, image: category && bannerUrl(category.id) },
      orvantaDetails: { cashbackPercentage: 10, icons: memberIcons, isAddedToCart: false },
      experimentDetails: {},
    },
  }
}

/**
 * The saving is a tenth of the price in the query, in whole rupees: 249 gives 24.9, shown as 25.
 * Without a price it is 0.
 */
const offer = ({ query }: GrocerRequest) => {
  const saving = Math.round(Number(query.get('product_discounted_price')) * 0.1)
  return {
    displayText: `Save <b>₹${saving}</b> on this order<br>and on every one to come`,
    displaySubText: `For ₹${membership.price} a quarter`,
    icon: signUrl('badge'),
    logo: signUrl('membership'),
    tag: 'membership',
    benefits: [
      { icon: signUrl('express'), title: 'Free delivery', subTitle: 'on every order' },
      { icon: signUrl('coupon'), title: '10% cashback', subTitle: 'on marked products' },
    ],
    ctaText: `Join for ₹${membership.price}`,
    variantId: membership.id,
  }
}

/**
 * Built once at load from the plans and the same for every customer. A plan has one id, which
 * fills all three id fields.
 */
const membershipPlans = {
  cta: 'Add to cart',
  variants: plans.map(({ id, length, price, basePrice }) => ({
    productDetails: {
      id,
      variantId: id,
      productId: id,
      basePrice,
      discountedPrice: price,
      persuasionMsg: `Save ₹${basePrice - price}`,
      media: { logo: signUrl('membership') },
      benefits: [
        { id: 1, icon: signUrl('express'), title: 'Free delivery on every order' },
        { id: 2, icon: signUrl('coupon'), title: '10% cashback on marked products' },
        { id: 3, icon: signUrl('gift'), title: 'Gifts before anybody else' },
      ],
      productDescriptors: { uspDescription: 'Made for those who cook often', productShortname: length },
    },
  })),
  subscriptionInfo: {
    state: 'New',
    benefitsMsg: 'You saved ₹820 as a member',
    persuasionMessage: 'Come back for the same price',
    savings: {
      savingMessage: 'Members save <font size="14" color="#F6E2AA">₹450</font> on average',
      savingsSubText: 'in three months',
      savingAmountTag: '₹820 saved',
      icons: [{ imageUrl: signUrl('badge') }, { imageUrl: signUrl('gift') }],
    },
  },
}

/**
 * Two kinds of listing share the v1 filter path, and rmEnabled must be exactly 'true' to get the
 * raw materials.
 */
export const discovery: Routes = {
  'POST /api/v1/filter': (request) =>
    request.query.get('rmEnabled') === 'true' ? rawMaterialListing(request) : listing(request),
  'POST /api/v2/filter': variantListing,
  'POST /api/v3/filter': collectionListing,
  'POST /api/v1/filter/count': (request) => ({ data: { count: matching(request).length } }),
  'GET /api/v1/filter/attributes': ({ query }) => ({ data: attributesOf(Number(query.get('catId'))) }),
  'GET /api/v2/variant/association': ({ query }) => ({
    data: { associationData: associationsOf(query.get('product_id') ?? '') },
  }),
  'GET /api/v2/product-details/:id': ({ params }) => productDetails(params.id ?? ''),
  'GET /api/v1/search/chc': searchResults,
  'GET /api/v1/search/popular': popularSearches,
  'GET /api/v1/variant-details/variants': () => ({ data: membershipPlans }),
  'GET /api/v2/widgets': (request) => ({ data: { widgets: [{ value: offer(request) }] } }),
}
