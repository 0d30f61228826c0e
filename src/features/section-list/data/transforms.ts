import { isVlpGcNonFns, Journey } from '@/core/config/journeys'
import type { FullBleedMastHeadData } from '@/shop/mastheads/full-bleed/mastheadData'
import { isSoldOut } from '@/shop/product/stock'
import type {
  ColumnHeaders,
  GroupedCollection,
  GroupedCollectionItem,
  LayoutData,
  MastheadCarouselItem,
  PlainListing,
  QuickFilterOption,
  VLPPageData,
  VLPSection,
} from './records'

const BackendJourneyTypeMap = { FNS_SLP_GC: 'rm', FNS_VLP: 'product', RTC: 'rtc' } as const

export function getJourneyFromBackend(type?: string): Journey {
  const { FNS_SLP_GC, FNS_VLP, RTC } = BackendJourneyTypeMap
  if (type === RTC) return Journey.RTC
  return type === FNS_SLP_GC || type === FNS_VLP ? Journey.RM : Journey.NULL
}

/** The quick filter in use comes first, and is marked. */
function arrangeQuickFilters(options: QuickFilterOption[] = [], selected?: QuickFilterOption) {
  const isSelected = ({ name }: QuickFilterOption) => selected !== undefined && name === selected.name
  return [
    ...options.filter(isSelected).map((option) => ({ ...option, isSelected: true })),
    ...options.filter((option) => !isSelected(option)),
  ]
}

/** The page of one raw material, or of one kind of dish. The service has put it into sections already. */
export function transformData(data: PlainListing, selected?: QuickFilterOption): VLPPageData {
  const { widgets = [], masthead, quickFilters, ...shared } = data
  const product = masthead?.productDetails
  return {
    ...shared,
    journey: getJourneyFromBackend(product?.type ?? widgets[0]?.type),
    widgets,
    quickFilters: arrangeQuickFilters(quickFilters, selected),
    pageTitle: product?.merchandiseName,
    masthead,
    fullBleedMastHeadCarousel: transformMastheadCarouselData(product?.rmDetails?.mastheadCarousel),
  }
}

/** Leaves out what can't be shown: other kinds of media, and what lacks its place or a picture its background. */
export function transformMastheadCarouselData(items?: MastheadCarouselItem[]): FullBleedMastHeadData[] {
  if (!Array.isArray(items)) return []
  return items.flatMap(({ id, order, type, primaryUrl, secondaryUrl }): FullBleedMastHeadData[] => {
    if (!order) return []
    switch (type) {
      case 'image':
        return secondaryUrl ? [{ id, type, foregroundImage: primaryUrl, backgroundImage: secondaryUrl }] : []
      case 'video':
        return [{ id, type, foregroundAssetURL: primaryUrl, mastHeadThumbnail: secondaryUrl }]
      case 'lottie':
        return [{ id, type, foregroundAssetURL: primaryUrl, backgroundImage: secondaryUrl }]
      default:
        return []
    }
  })
}

/** The page of a whole collection, put into sections here. */
export function transformToVLPData(data: GroupedCollection, selected?: QuickFilterOption): VLPPageData {
  const { widgets: items = [], headers = {}, layout, quickFilters, ...shared } = data
  const journey = getJourneyFromBackend(items[0]?.type)
  return {
    ...shared,
    journey,
    widgets: isVlpGcNonFns(journey)
      ? transfromNonFnsGcToVlp(items, headers)
      : transformFnsGcToVlp(items, headers),
    quickFilters: arrangeQuickFilters(quickFilters, selected),
    banners: layout?.data,
    fullBleedMastHead: toMasthead(layout?.data),
  }
}

const toMasthead = (layout: LayoutData = {}): FullBleedMastHeadData => ({
  type: layout.mastHeadAssetType,
  foregroundImage: layout.mastHeadImage,
  foregroundAssetURL: layout.mastHeadURL,
  backgroundImage: layout.mastHeadSecondaryImage,
})

const variantsOf = ({ type, variants, rmDetails }: GroupedCollectionItem, nested: string) =>
  (type === nested ? rmDetails?.variants : variants) ?? []

/** Dishes stand in one section, whatever they are made of, and those that are sold out in another. */
function transfromNonFnsGcToVlp(items: GroupedCollectionItem[], headers: ColumnHeaders): VLPSection[] {
  const { netWeightHeader, piecesHeader, cookingTimeHeader } = headers
  const variants = items
    .flatMap((item) => (item.type ? variantsOf(item, BackendJourneyTypeMap.RTC) : []))
    .filter(({ deliveryType }) => deliveryType)
  const available = variants.filter(({ deliveryType }) => !isSoldOut(deliveryType))
  const soldOut = variants.filter(({ deliveryType }) => isSoldOut(deliveryType))
  const common = { media: [{ usage: 'bgAsset', gradient: ['#FCFAF7', '#FCFAF7'] }], version: 'v2' }
  return [
    {
      ...common,
      id: `${Journey.RTC}_gc_products`,
      header: '',
      type: 'rtc',
      netWeightHeader,
      piecesHeader,
      cookingTimeHeader,
      showOnTabsEnabled: true,
      count: available.length,
      variants: available,
    },
    {
      ...common,
      id: `${Journey.RTC}_gc_oos`,
      header: 'Sold Out',
      type: 'OOS',
      showOnTabsEnabled: false,
      count: soldOut.length,
      variants: soldOut,
    },
  ]
}

/** Every raw material has a section of its own. */
const transformFnsGcToVlp = (items: GroupedCollectionItem[], headers: ColumnHeaders) =>
  items.map((item): VLPSection => {
    const { type, merchandiseName, header, version = 'v1', rmDetails = {} } = item
    const { productId = '', shortDescription = 0, variations = [], archetype = '', alias = [] } = rmDetails
    return {
      id: productId,
      header: merchandiseName || header,
      description: alias.length > 0 ? `(${alias.join('/')})` : '',
      type: type === BackendJourneyTypeMap.FNS_SLP_GC ? 'cutCategorization' : type,
      count: variations.length,
      variants: variantsOf(item, BackendJourneyTypeMap.FNS_SLP_GC),
      media: [{ usage: 'product-image', type: 'image', url: rmDetails.media?.fgMedia?.[0]?.url }],
      shortDescription,
      version,
      cutCategorization: archetype,
      grossWeightHeader: headers.grossWeightHeader,
      netWeightHeader: headers.netWeightHeader,
      piecesHeader: headers.piecesHeader,
    }
  })
