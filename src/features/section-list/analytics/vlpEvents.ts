/*
 * Reports what customers do on a listing page: opening it, seeing sections, using filters and
 * tabs, and touching the masthead. Most events pass through `clicked` or `send`, which lay the
 * event's fields over defaults, so what is spread last wins. The listing supplies category,
 * journey and page kind, and details of filters travel as a JSON string in `context`. No state is
 * kept, so callers must pass the selection as it was at the moment they report.
 */
import type { Params } from '@/core/host/types'
import { type ClickStreamRecord, EventType, sendUserEvent } from '@/framework/click-stream/clickStream'
import { VLPAnalytics } from '@/framework/click-stream/listingEvents'
import { Journey } from '@/shop/journeys/journeys'
import type { FullBleedMastHeadData } from '@/shop/mastheads/full-bleed/mastheadData'
import { type BannerPress, MediaState } from '@/shop/mastheads/full-bleed/useMediaTile'
import { categoryOfCuts } from '@/shop/navigation/openCuts'
import type { QuickFilterOption, SizeFilter, SizeOption, VLPSection } from '../data/records'
import type { Selection } from '../data/selection'
import type { Listing } from '../state/ListingContext'

const send = (eventType: EventType, fields: ClickStreamRecord) =>
  sendUserEvent({ eventType, pageName: 'listingpage', ...fields })

/**
 * Fields given by the caller replace these defaults; a masthead press, for one, sets its own click
 * and source types.
 */
const clicked = (fields: ClickStreamRecord) =>
  send(EventType.CLICKED, { clickType: 'button', sourceType: 'click', ...fields })

/**
 * Picks just two fields, so that spreading the result does not put the whole listing into an
 * event.
 */
export const categoryOf = ({ categoryId, categoryName }: Listing) => ({ categoryId, categoryName })

/**
 * Callers spread this last, so the page name of the listing's kind replaces the default
 * "listingpage" from `send`.
 */
const filterPlace = ({ kind, ...listing }: Listing) => ({
  ...categoryOf({ kind, ...listing }),
  sourceInfo: listing.categoryName,
  pageName: kind.pageName,
  source: kind.pageName,
})

/**
 * A nameless filter stays as an empty string here, so `[{ name: 'A' }, {}]` gives `['A', '']`;
 * `nameList` turns a nameless one into an empty list.
 */
const namesOf = (filters: { name?: string }[] = []) => filters.map(({ name = '' }) => name)
const nameList = (filter?: { name?: string }) => (filter?.name ? [filter.name] : [])

export const vlpEvents = {
  pageViewed(
    listing: Listing,
    quickFilters: QuickFilterOption[],
    { quickFilter }: Selection,
    opened: { journey?: string; eventProps?: Params },
  ) {
    const { kind, journey, categoryName, categoryId, productId = '' } = listing
    const { eventProps = {} } = opened
    // The listing's own journey is told unless it is `Journey.NULL`; then the one the page was
    // opened with stands in. An applied quick filter is named only on ready-to-cook pages. The
    // route's event properties come last and may replace any field, even the context.
    send(EventType.PAGE_VIEWED, {
      pageName: kind.pageName,
      categoryName,
      categoryId,
      source: 'storelistingpage',
      productName: categoryName,
      productId,
      context: JSON.stringify({
        context_user_info: 'NA',
        archeType: eventProps.archeType,
        cuts_available: eventProps.cuts_available,
        filtersvisible: namesOf(quickFilters),
        filterapplied: kind.isReadyToCook ? nameList(quickFilter) : [],
        journey: journey === Journey.NULL ? opened.journey : journey,
      }),
      ...eventProps,
    })
  },

  sectionSeen: ({ header }: VLPSection, listing: Listing) =>
    send(EventType.SECTION_VIEWED, {
      sourceType: 'impression',
      pageInfo: listing.categoryName,
      cName: header,
      ...filterPlace(listing),
    }),

  // Tells the size already in use when the panel opens, or an empty list if there is none.
  sizesOpened: (sizes: SizeFilter, { size }: Selection, listing: Listing) =>
    sizeClicked('filter clicked', sizes, size, listing),

  sizePicked: (sizes: SizeFilter, picked: SizeOption, listing: Listing) =>
    sizeClicked('filter applied', sizes, picked, listing),

  // Needs the selection from before the filter is lifted; with the new one, `filterapplied` would
  // be empty.
  sizeLifted: (sizes: SizeFilter, { size }: Selection, listing: Listing) =>
    sizeClicked('filter removed', sizes, size, listing),

  // `isApplied` is the state after the press. The pressed filter is named in `filterapplied` in
  // both cases, so only `clickName` tells them apart.
  quickFilterPressed: (
    pressed: QuickFilterOption,
    isApplied: boolean,
    all: QuickFilterOption[],
    listing: Listing,
  ) =>
    clicked({
      cName: 'otherfilter',
      clickName: isApplied ? 'filter applied' : 'filter removed',
      context: JSON.stringify({
        filtersvisible: namesOf(all),
        filterapplied: [pressed.name],
        journey: listing.journey,
      }),
      ...filterPlace(listing),
    }),

  tabPressed: ({ header = '' }: VLPSection, tabs: VLPSection[], listing: Listing) =>
    clicked({
      cName: 'sectionfilter',
      clickName: 'filter applied',
      source: 'listingpage',
      ...categoryOf(listing),
      sourceInfo: listing.categoryName,
      context: JSON.stringify({
        filtersvisible: tabs.map((tab) => tab.header ?? ''),
        filterapplied: [header],
      }),
    }),

  viewMorePressed: (section: VLPSection) =>
    clicked({
      pageName: 'collectionlistingpage',
      source: 'collectionlistingpage',
      cName: 'cta',
      clickName: 'viewmorecta',
      categoryId: categoryOfCuts(section),
      categoryName: section.header ?? '',
      sourceInfo: section.header ?? '',
    }),

  mastheadViewed: ({ type }: FullBleedMastHeadData, { kind, journey, categoryName }: Listing) =>
    VLPAnalytics.sendMastheadViewedEvent({
      pageName: kind.pageName,
      source: '',
      context: JSON.stringify({ mediaType: type, journey }),
      pageInfo: categoryName,
    }),

  // Presses on pages that are not ready to cook, or on media that a press cannot play or pause,
  // send nothing.
  mastheadPressed({ type, preClickState, allowPlayPauseOnPress }: BannerPress, listing: Listing) {
    const { kind, journey, categoryName, productId } = listing
    if (!kind.isReadyToCook || !allowPlayPauseOnPress) return
    // Among the page kinds only collections have a "medium" masthead. They send "NA" for both
    // product name and page info; a plain page sends its category name and its product id, or "NA"
    // if that id is empty.
    const isCollection = kind.masthead === 'medium'
    clicked({
      clickType: 'masthead',
      sourceType: 'masthead_video',
      pageName: kind.pageName,
      context: JSON.stringify({
        mediaType: type,
        preInteractionState: preClickState === MediaState.playing ? 'playing' : 'paused',
        journey,
      }),
      productName: isCollection ? 'NA' : categoryName,
      pageInfo: (!isCollection && productId) || 'NA',
    })
  },
}

/**
 * Declared after `vlpEvents`, which works because it is reached only inside functions that run
 * once the module has loaded.
 */
const sizeClicked = (
  clickName: string,
  sizes: SizeFilter,
  applied: SizeOption | undefined,
  listing: Listing,
) =>
  clicked({
    cName: listing.kind.sizeFilterName,
    clickName,
    context: JSON.stringify({
      filtersvisible: namesOf(sizes.childFilters),
      filterapplied: nameList(applied),
    }),
    ...filterPlace(listing),
  })
