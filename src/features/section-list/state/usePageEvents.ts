import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import type { Params } from '@/core/host/types'
import { useOnFront } from '@/core/screens/useOnFront'
import { PLPAnalyticsData } from '@/framework/click-stream/listingEvents'
import { vlpEvents } from '../analytics/vlpEvents'
import type { VLPPageData } from '../data/records'
import type { Selection } from '../data/selection'
import type { Listing } from './ListingContext'

/** Reports the page each time that it has loaded or come back, and keeps the record that cards build events from. */
export function usePageEvents(
  listing: Listing,
  page: VLPPageData | undefined,
  selection: Selection,
  opened: { journey?: string; eventProps?: Params },
) {
  const isFocused = useIsFocused()
  const isLoaded = page !== undefined

  // A listing that was opened over this one has left its own category there.
  useOnFront(() => {
    const { categoryId, categoryName } = listing
    PLPAnalyticsData.data = { categoryId, categoryName, subCategoryId: -1 }
  })

  const tellViewed = useEffectEvent(() =>
    vlpEvents.pageViewed(listing, page?.quickFilters ?? [], selection, opened),
  )
  useEffect(() => {
    if (isFocused && isLoaded) tellViewed()
  }, [isFocused, isLoaded])
}
