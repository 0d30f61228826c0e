/*
 * Builds the page that lists the raw materials of one category, with quick filters, masthead and
 * footer. rawMaterialListing picks the category, innermost flattens it to its leaves,
 * wantedCategories narrows these by the search query, and listed turns each into a card. Some
 * marks on a card follow from its position in the narrowed list, so the same card can look
 * different once a filter is on.
 */
import { type Category, categoryById } from '../catalogue/categories'
import { products } from '../catalogue/products'
import { rawMaterial } from '../catalogue/rawMaterials'
import { deliveryOf } from '../catalogue/records'
import { bannerUrl, cutoutUrl, pictureUrl, backdropUrl, signUrl } from '../pictures/picture'
import type { GrocerRequest } from '../types'

/** The categories without parts: each is one raw material, or one kind of dish. */
export const innermost = (category: Category): Category[] =>
  category.children.length > 0 ? category.children.flatMap(innermost) : [category]

/**
 * Meant for innermost categories: the assertions expect a raw material record and at least one
 * cut. The index only varies the cards. At index 4 a ready-to-cook card says 10 + (4 % 3) * 5 = 15
 * minutes, and since 4 % 9 is 4 it is also out of stock. That spread has to follow deliveryOf to
 * override its delivery fields.
 */
export function listed(category: Category, index: number) {
  const { id, name, shelf, department } = category
  // The entries of categories run from department over shelf to the innermost category, hence the
  // third one.
  const cuts = products.filter(({ categories }) => categories[2] === id)
  const { alias, pricePerGrossWeight } = rawMaterial(String(id))!.rmDetails
  const isReadyToCook = department.display === 'RTC'
  const pictures = ['wide', 'close-wide', 'more-wide']
  return {
    type: isReadyToCook ? 'rtc' : 'rm',
    version: 'v2',
    merchandiseName: name,
    rmDetails: {
      productId: String(id),
      merchandiseName: name,
      shortDescription: String(id),
      contentDescription: shelf.text,
      cookingTimeText: isReadyToCook ? `Ready in ${10 + (index % 3) * 5} mins` : '',
      alias,
      media: {
        fgMedia: pictures.map((variant, displayOrder) => ({
          url: pictureUrl(shelf.drawing, `${id}-${variant}`),
          displayOrder,
        })),
      },
      archetype: shelf.name,
      ...deliveryOf(cuts.find(({ availability }) => availability !== 'soldOut') ?? cuts[0]!),
      ...(index % 9 === 4 && { deliveryType: 'OOS', nextAvailableBy: '' }),
      ...(index % 5 === 0 && { primaryTag: { name: 'Top catch', imageUrl: signUrl('topCatch') } }),
      pricingInfo: {
        infoText: 'Starting at',
        price: pricePerGrossWeight.price,
        spPerGrossKgText: `${pricePerGrossWeight.spPerGrossKg}/kg`,
      },
      availableVariations: { infoText: 'Choose from', options: `${cuts.length} cuts` },
    },
  }
}

/**
 * The position is the index from map, so filters count from 0 in the category's own order. The url
 * has the same form that wantedCategories looks for in a search query.
 */
export const quickFilter = ({ id, name, shelf }: Category, position: number) => {
  const icon = pictureUrl(shelf.drawing, `category-${id}`)
  return { name, url: `category:${id}`, position, defaultIcon: icon, selectedIcon: icon }
}

const condensed = (name: string, image: string) => ({
  condensedText: `See how your ${name.toLowerCase()} reaches you this fresh`,
  condensedThumbnail: image,
})

/** Each kind of masthead has a department: a video, an animation, a picture, and banners for all others. */
const mastheads: Record<number, (category: Category) => object> = {
  20: ({ name, shelf }) => ({
    mastHeadAssetType: 'video',
    mastHeadURL: '/media/catch.mp4',
    mastHeadSecondaryImage: backdropUrl('sea'),
    mastHeadThumbnail: backdropUrl('sea'),
    ...condensed(name, pictureUrl(shelf.drawing, 'masthead')),
  }),
  40: ({ name, shelf }) => ({
    mastHeadAssetType: 'lottie',
    mastHeadURL: '/media/boat.json',
    mastHeadSecondaryImage: backdropUrl('sea'),
    ...condensed(name, pictureUrl(shelf.drawing, 'masthead')),
  }),
  10: ({ shelf }) => ({
    mastHeadAssetType: 'image',
    mastHeadImage: cutoutUrl(shelf.drawing, 'masthead'),
    mastHeadSecondaryImage: backdropUrl('kitchen'),
  }),
}

const banners = (category: Category) => ({
  widgets: [
    {
      layoutName: 'large1',
      type: 'PAGE',
      widgetMappings: [20, 30, 40].map((id) => ({ id, appImage: bannerUrl(id) })),
      widgetBGColor: category.department.tint,
    },
  ],
})

/**
 * The lookup goes by the category's own id, not its department's: 20 itself gets the video, while
 * a category inside it gets banners.
 */
export const layoutOf = (category: Category) => (mastheads[category.id] ?? banners)(category)

export const footerOf = ({ id }: Category) => ({
  isFooterEnabled: true,
  widget: { id: 7, image: bannerUrl(id), type: 'IMAGE' },
})

/** Tells which categories a search query asks for: all, unless it names some. */
export function wantedCategories(query: URLSearchParams) {
  // Only the first category: group is read, and without one the list is empty. Ids are compared by
  // how they begin, so that a parent's number takes in longer ids under it: category:201 keeps 201
  // and 20103, but not 202.
  const wanted = /category:([\d,]+)/.exec(query.get('searchQuery') ?? '')?.[1]?.split(',') ?? []
  return ({ id }: Category) => wanted.length === 0 || wanted.some((one) => String(id).startsWith(one))
}

/** The raw materials of a category, each with all its cuts behind it. */
export function rawMaterialListing({ query }: GrocerRequest) {
  // A missing cat_id turns into 0 and a word into NaN; whenever the map has no such key, category
  // 20 steps in.
  const category = categoryById.get(Number(query.get('cat_id'))) ?? categoryById.get(20)!
  return {
    data: {
      products: { data: innermost(category).filter(wantedCategories(query)).map(listed) },
      quickFilters: category.children.map(quickFilter),
      searchPlaceholders: category.children.map(({ name }) => name),
      layout: { data: layoutOf(category), experienceType: 'NEW' },
      rmlpFooterData: footerOf(category),
    },
  }
}
