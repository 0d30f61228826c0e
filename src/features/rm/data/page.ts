import { notify } from '@/core/reporting/notify'
import { listOf } from '@/core/utils/parsing'
import { getAnalyticsJourney, Journey } from '@/shop/journeys/journeys'
import { footerConfig } from '@/shop/listing/footer'
import {
  type FullBleedMastHeadData,
  readMasthead,
  validateMastheadData,
} from '@/shop/mastheads/full-bleed/mastheadData'
import { bannerOf } from './banner'
import { arrangeEntries, type ProductEntry } from './entries'
import { arrangeChips, subCategoryOf } from './quickFilters'
import type { readSettings } from './settings'
import type { QuickFilter, RMItem, RMListingResponse } from './records'

export type PageRequest = {
  categoryId: number
  journey?: string
  filterQuery: string
  /** The quick filters on show when the customer chose one. */
  chips?: QuickFilter[]
}

type Settings = ReturnType<typeof readSettings>

/** All that the page shows of one answer. */
export type RMPageData = ReturnType<typeof readPage>

const listedTypes: (string | undefined)[] = [Journey.RM, Journey.RTC]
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

/** How often the masthead's medium plays, and whether the masthead makes way for the list after that. */
function playsOf({ type }: FullBleedMastHeadData, plays: Settings['plays']) {
  const count = type === 'video' ? plays.videoRepeatCount : plays.lottieAnimationRepeatCount
  return { plays: Number(count) || 1, isCondensing: type !== 'image' && plays.isAutoScrollEnabled === true }
}

function readEntries(
  items: RMItem[],
  { categoryId, filterQuery }: PageRequest,
  chips: QuickFilter[],
  { widgets, groupCard }: Settings,
) {
  const shown = subCategoryOf(filterQuery) ?? categoryId
  const filterName = chips.find(({ url }) => url === filterQuery)?.name
  const products = items.map((item): ProductEntry => ({
    kind: 'product',
    item,
    context: contextOf(item, filterName),
  }))
  try {
    return arrangeEntries(products, widgets?.[shown] ?? [], groupCard)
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
  settings: Settings,
  before?: { chips: QuickFilter[]; isFullBleed: boolean },
) {
  const { products, layout, rmlpFooterData } = data
  const words = listOf(data.searchPlaceholders)
  const chips = before?.chips.length
    ? before.chips
    : arrangeChips(listOf(data.quickFilters), request.filterQuery, request.chips)
  const items = (products?.data ?? []).filter(({ type }) => listedTypes.includes(type))
  const masthead = readMasthead(layout?.data)
  const isFullBleed = before?.isFullBleed ?? settings.isFullBleedEnabled

  return {
    entries: readEntries(items, request, chips, settings),
    /** The journey that the products belong to. */
    journey: items[0]?.type,
    chips,
    isFullBleed,
    masthead:
      isFullBleed && validateMastheadData(masthead)
        ? { media: masthead, ...playsOf(masthead, settings.plays) }
        : undefined,
    banner: bannerOf(layout?.data?.widgets?.[0], settings.banner),
    footer: footerConfig(rmlpFooterData, settings.footer),
    searchPlaceholders: (words.length > 0 ? words : defaultPlaceholders).map((word) => `'${word}'`),
    isSearchEnabled: settings.isSearchEnabled,
    isFilterEnabled: settings.isFilterEnabled && chips.length > 0,
    isDynamicPricingEnabled: settings.isDynamicPricingEnabled,
    /** Whether the customer has bought on this journey before, where the service tells. */
    isRepeatCustomer: layout?.experienceType === 'OLD',
  }
}
