import { countsAsOn, RemoteConfig, toRecord, type ValueOf } from '@/core/config/RemoteConfig'
import { notify } from '@/core/reporting/notify'
import { listOf } from '@/core/utils/parsing'
import { getAnalyticsJourney, Journey } from '@/shop/journeys/journeys'
import { footerConfig } from '@/shop/listing/footer'
import { type FullBleedMastHeadData, validateMastheadData } from '@/shop/mastheads/full-bleed/mastheadData'
import { bannerOf } from './banner'
import { arrangeEntries, type ProductEntry } from './entries'
import { readExperiment } from './experiment'
import { arrangeChips, subCategoryOf } from './quickFilters'
import type { LayoutData, QuickFilter, RMItem, RMListingResponse } from './records'

const { keys, isOn } = RemoteConfig

/** What the page waits for beside the answer. */
export const deliveredKeys = [
  keys.test_config,
  keys.slp_search_enabled,
  keys.is_group_card_enabled,
  keys.is_slp_filter_enabled,
]

export type PageRequest = {
  categoryId: number
  journey?: string
  filterQuery: string
  /** The quick filters on show when the customer chose one. */
  chips?: QuickFilter[]
}

/** All that the page shows of one answer. */
export type RMPageData = ReturnType<typeof readPage>

const listedTypes: (string | undefined)[] = [Journey.RM, Journey.RTC]
const fullBleedVariants: (string | undefined)[] = ['test1', 'test2', 'test3']
const defaultPlaceholders = ['Rohu', 'Boneless', 'Curry Cut']

/** What the events about a product tell of it. */
function contextOf({ type, rmDetails = {} }: RMItem, filterName: string | undefined) {
  const { merchandiseName, pricingInfo, availableVariations, archetype, primaryTag } = rmDetails
  return JSON.stringify({
    category_title: merchandiseName,
    priceunit: pricingInfo,
    cuts_available: availableVariations,
    archetype,
    tag: primaryTag?.name || null,
    context_user_info: 'NA',
    filterapplied: filterName || 'NA',
    ...(type === Journey.RTC && {
      cooking_time_range: rmDetails.cookingTimeText ?? '',
      earliest_delivery_time: rmDetails.deliveryType,
      description: rmDetails.contentDescription ?? '',
      available_options: availableVariations,
      journey: getAnalyticsJourney(type),
    }),
  })
}

const toMasthead = (layout: LayoutData): FullBleedMastHeadData => ({
  type: layout.mastHeadAssetType,
  foregroundImage: layout.mastHeadImage,
  foregroundAssetURL: layout.mastHeadURL,
  backgroundImage: layout.mastHeadSecondaryImage,
  mastHeadThumbnail: layout.mastHeadThumbnail,
  condensedText: layout.condensedText,
  condensedThumbnail: layout.condensedThumbnail,
})

/** How often the masthead's medium plays, and whether the masthead makes way for the list after that. */
function playsOf({ type }: FullBleedMastHeadData) {
  const { videoRepeatCount, lottieAnimationRepeatCount, isAutoScrollEnabled } =
    RemoteConfig.getRecord(keys.slp_video_masthead_config) ?? {}
  const count = type === 'video' ? videoRepeatCount : lottieAnimationRepeatCount
  return { plays: Number(count) || 1, isCondensing: type !== 'image' && isAutoScrollEnabled === true }
}

const allowsFullBleed = (variant?: string) =>
  isOn(keys.is_slp_full_bleed_masthead_enabled) && fullBleedVariants.includes(variant)

function readEntries(
  items: RMItem[],
  { categoryId, journey, filterQuery }: PageRequest,
  chips: QuickFilter[],
  isGroupEnabled: boolean,
) {
  const { config } = readExperiment(journey)
  const shown = subCategoryOf(filterQuery) ?? categoryId
  const filterName = chips.find(({ url }) => url === filterQuery)?.name
  const products = items.map((item): ProductEntry => ({
    kind: 'product',
    item,
    context: contextOf(item, filterName),
  }))
  try {
    return arrangeEntries(
      products,
      (config.isBCBPV2Enabled === true && config.BCBPABConfigV2?.[shown]) || [],
      isGroupEnabled ? config.GroupCardABConfig : undefined,
    )
  } catch (error) {
    // A slip in the experiment's configuration costs its own cards, not the products.
    notify(error)
    return arrangeEntries(products, [])
  }
}

/**
 * Reads an answer. What a refresh must leave as it is comes from the page `before` it: the quick filters, and
 * which of the two mastheads there is.
 */
export function readPage(
  { data = {} }: RMListingResponse,
  request: PageRequest,
  before?: { chips: QuickFilter[]; isFullBleed: boolean },
  valueOf: ValueOf = RemoteConfig.getValueInSync,
) {
  const { journey, filterQuery } = request
  const { products, layout, rmlpFooterData } = data
  const words = listOf(data.searchPlaceholders)
  const chips = before?.chips.length
    ? before.chips
    : arrangeChips(listOf(data.quickFilters), filterQuery, request.chips)
  const items = (products?.data ?? []).filter(({ type }) => listedTypes.includes(type))
  const masthead = toMasthead(layout?.data ?? {})
  const isFullBleed = before?.isFullBleed ?? allowsFullBleed(readExperiment(journey).variant)

  const testConfig = toRecord(valueOf(keys.test_config))
  const isDelivered = (key: string) => countsAsOn(key, valueOf(key))

  return {
    entries: readEntries(items, request, chips, isDelivered(keys.is_group_card_enabled)),
    /** The journey that the products belong to. */
    journey: items[0]?.type,
    chips,
    isFullBleed,
    masthead:
      isFullBleed && validateMastheadData(masthead) ? { media: masthead, ...playsOf(masthead) } : undefined,
    banner: bannerOf(layout?.data?.widgets?.[0], testConfig, journey),
    footer: footerConfig(rmlpFooterData, testConfig?.rmlp_footer_data),
    searchPlaceholders: (words.length > 0 ? words : defaultPlaceholders).map((word) => `'${word}'`),
    isSearchEnabled: isDelivered(keys.slp_search_enabled),
    isFilterEnabled: isDelivered(keys.is_slp_filter_enabled) && chips.length > 0,
    isDynamicPricingEnabled:
      isOn(keys.is_dynamic_pricing_enabled) &&
      Boolean(readExperiment(journey).config.isDynamicPricingEnabled),
    /** Whether the customer has bought on this journey before, where the service tells. */
    isRepeatCustomer: layout?.experienceType === 'OLD',
  }
}
