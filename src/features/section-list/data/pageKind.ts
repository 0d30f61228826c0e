import { isVlpGcNonFns } from '@/shop/journeys/journeys'
import type { CardSwitches } from './experiment'

/** All that follows from what a page lists: one fish, dishes of one kind, or a whole collection of either. */
export type PageKind = {
  /** As events and the host know the page. */
  pageName: 'listingpage' | 'collectionlistingpage'
  impressionSource: 'storelistingpage' | 'collectionlistingpage'
  /** Where it isn't the name of what is listed. */
  title?: string
  /** The raw material itself, or what the service sends to look at. */
  masthead: 'product' | 'carousel' | 'medium'
  /** What the row under the masthead holds beside the sizes. */
  filterRow: 'tabs' | 'pills'
  sizeFilterName: 'sizeFilter' | 'rmfilter'
  sizePanel: 'long' | 'short'
  /** Sections are raw materials: they lead to all their cuts, and start with the first of them. */
  hasRawMaterials: boolean
  isReadyToCook: boolean
  cardSwitches: CardSwitches
}

const fishCard: CardSwitches = {
  isCohortPriceComparison: true,
  isOrvantaPriceComparison: true,
  isNetWeight: true,
  isPieces: true,
  isGrossWeight: true,
  isRmSizeHeader: true,
  isCookingTime: false,
  isSpicynessIndex: false,
  isMiniDescriptionTag: false,
}

const fish: PageKind = {
  pageName: 'listingpage',
  impressionSource: 'storelistingpage',
  title: 'Select Cut',
  masthead: 'product',
  filterRow: 'tabs',
  sizeFilterName: 'sizeFilter',
  sizePanel: 'long',
  hasRawMaterials: false,
  isReadyToCook: false,
  cardSwitches: fishCard,
}

const dishes: PageKind = {
  ...fish,
  title: undefined,
  masthead: 'carousel',
  filterRow: 'pills',
  sizeFilterName: 'rmfilter',
  isReadyToCook: true,
  cardSwitches: { ...fishCard, isGrossWeight: false, isRmSizeHeader: false },
}

const collection = {
  pageName: 'collectionlistingpage',
  impressionSource: 'collectionlistingpage',
  title: undefined,
  masthead: 'medium',
  filterRow: 'pills',
  sizeFilterName: 'rmfilter',
} as const

const kinds = {
  fish,
  dishes,
  fishCollection: { ...fish, ...collection, sizePanel: 'short', hasRawMaterials: true },
  dishCollection: { ...dishes, ...collection },
} satisfies Record<string, PageKind>

export function pageKindOf(journey: string, isCollection: boolean): PageKind {
  if (isVlpGcNonFns(journey)) return isCollection ? kinds.dishCollection : kinds.dishes
  return isCollection ? kinds.fishCollection : kinds.fish
}
