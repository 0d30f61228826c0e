import { listOf } from '@/core/utils/parsing'
import { isVlpGcNonFns, Journey } from '@/shop/journeys/journeys'
import { type FullBleedMastHeadData, readMasthead } from '@/shop/mastheads/full-bleed/mastheadData'
import { aliasText } from '@/shop/product/aliasText'
import { isSoldOut } from '@/shop/product/stock'
import type {
  ColumnHeaders,
  GroupedCollection,
  GroupedCollectionItem,
  MastheadCarouselItem,
  PlainListing,
  QuickFilterOption,
  SizeFilter,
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
function arrangeQuickFilters(given?: QuickFilterOption[], selected?: QuickFilterOption) {
  const options = listOf(given)
  const isSelected = ({ name }: QuickFilterOption) => selected !== undefined && name === selected.name
  return [
    ...options.filter(isSelected).map((option) => ({ ...option, isSelected: true })),
    ...options
      .filter((option) => !isSelected(option))
      .map((option) => ({ ...option, isSelected: undefined })),
  ]
}

const toSizes = (filters?: SizeFilter[]) =>
  listOf(filters).map((filter) => ({ ...filter, childFilters: listOf(filter.childFilters) }))

/** The page of one raw material, or of one kind of dish. The service has put it into sections already. */
export function transformData(data: PlainListing, selected?: QuickFilterOption): VLPPageData {
  const { masthead, quickFilters, filters, ...shared } = data
  const widgets = listOf(data.widgets)
  const product = masthead?.productDetails
  return {
    ...shared,
    journey: getJourneyFromBackend(product?.type ?? widgets[0]?.type),
    widgets: widgets.map((section) => ({
      ...section,
      variants: listOf(section.variants),
      media: listOf(section.media),
    })),
    filters: toSizes(filters),
    quickFilters: arrangeQuickFilters(quickFilters, selected),
    pageTitle: product?.merchandiseName,
    masthead,
    fullBleedMastHeadCarousel: transformMastheadCarouselData(product?.rmDetails?.mastheadCarousel),
  }
}

/** Leaves out what can't be shown: other kinds of media, and what lacks its place or a picture its background. */
export function transformMastheadCarouselData(items?: MastheadCarouselItem[]): FullBleedMastHeadData[] {
  return listOf(items).flatMap(({ id, order, type, primaryUrl, secondaryUrl }): FullBleedMastHeadData[] => {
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

/** The page of a whole collection, put into sections here. Dishes have no sizes to choose from. */
export function transformToVLPData(data: GroupedCollection, selected?: QuickFilterOption): VLPPageData {
  const { headers = {}, layout, quickFilters, filters, ...shared } = data
  const items = listOf(data.widgets)
  const journey = getJourneyFromBackend(items[0]?.type)
  const isDishes = isVlpGcNonFns(journey)
  return {
    ...shared,
    journey,
    widgets: isDishes ? transfromNonFnsGcToVlp(items, headers) : transformFnsGcToVlp(items, headers),
    filters: isDishes ? undefined : toSizes(filters),
    quickFilters: arrangeQuickFilters(quickFilters, selected),
    banners: layout?.data,
    fullBleedMastHead: readMasthead(layout?.data),
  }
}

const variantsOf = ({ type, variants, rmDetails }: GroupedCollectionItem, nested: string) =>
  listOf(type === nested ? rmDetails?.variants : variants)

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
    const { productId = '', shortDescription = 0, variations, archetype = '' } = rmDetails
    return {
      id: productId,
      header: merchandiseName || header,
      description: aliasText(rmDetails.alias),
      type: type === BackendJourneyTypeMap.FNS_SLP_GC ? 'cutCategorization' : type,
      count: listOf(variations).length,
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
