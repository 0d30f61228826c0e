import type { Params } from '@/core/host/types'
import { EventType } from '@/framework/click-stream/clickStream'
import { RMAnalytics } from '@/framework/click-stream/listingEvents'
import { getAnalyticsJourney } from '@/shop/journeys/journeys'
import type { RMPageData } from '../data/page'
import type { QuickFilter } from '../data/records'

/** The category on show, and the journey that its listing belongs to. */
export type Listed = {
  categoryId: number
  /** The same as it came: the host and links may write it as text. */
  givenId?: number | string
  categoryName?: string
  journey?: string
}

const source = 'storelistingpage'
const namesOf = (chips: QuickFilter[]) => chips.map(({ name }) => name)

/** What the page reports around its list. The route's event properties win over an event's own fields. */
export const pageEvents = {
  viewed({ chips, journey }: RMPageData, { categoryId, categoryName }: Listed, eventProps?: Params) {
    RMAnalytics(EventType.PAGE_VIEWED, {
      categoryName,
      categoryId,
      source,
      context: JSON.stringify({
        context_user_info: 'NA',
        filtersvisible: namesOf(chips),
        journey: getAnalyticsJourney(journey),
      }),
      ...eventProps,
    })
  },

  searchSeen({ categoryId, givenId = categoryId, categoryName, journey }: Listed) {
    RMAnalytics(EventType.WIDGET_VIEWED_EVENT_TYPE, {
      categoryId: givenId,
      categoryName,
      source: 'rtcsearch',
      context: JSON.stringify({ journey: getAnalyticsJourney(journey) }),
    })
  },

  searchPressed({ categoryId, categoryName, journey }: Listed, eventProps: Params) {
    RMAnalytics(EventType.CLICKED, {
      clickName: 'searchbox',
      clickType: 'redirect',
      categoryName: categoryName ?? '',
      categoryId,
      source,
      context: JSON.stringify({ journey: getAnalyticsJourney(journey) }),
      ...eventProps,
    })
  },

  chipPressed(
    { name, chips, isApplied }: { name?: string; chips: QuickFilter[]; isApplied: boolean },
    { categoryId, categoryName, journey }: Listed,
  ) {
    RMAnalytics(EventType.CLICKED, {
      clickName: isApplied ? 'filter applied' : 'filter removed',
      clickType: 'button',
      context: JSON.stringify({
        filtersvisible: namesOf(chips),
        filterapplied: name,
        journey: getAnalyticsJourney(journey),
      }),
      categoryName,
      categoryId,
      source,
      sourceInfo: categoryName,
      sourceType: 'click',
    })
  },
}
