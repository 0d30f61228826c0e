import { useEffect, useEffectEvent } from 'react'
import { PLPAnalyticsData } from '@/framework/click-stream/listingEvents'
import { useEventProps, useEventSource } from '@/core/navigation/useEventProps'
import { useOnFront } from '@/core/screens/useOnFront'
import { listingPageEvents } from '../analytics/listingPageEvents'
import type { usePLPResponse } from './usePLPResponse'

/** Reports each category that the page shows, and keeps the record that the cards' events are built from. */
export function useListingEvents(listing: ReturnType<typeof usePLPResponse>) {
  const eventProps = useEventProps()
  const eventSource = useEventSource()
  const { selectedCategory, selectedCategoryId, selectedSubCategoryId, isCategoryLoading } = listing

  const writeRecord = () => {
    PLPAnalyticsData.data = {
      categoryId: selectedCategory?.id ?? selectedCategoryId,
      categoryName: selectedCategory?.subtitle ?? '',
      subCategoryId: selectedSubCategoryId,
    }
  }
  const show = useEffectEvent(() => {
    writeRecord()
    if (isCategoryLoading) return
    const experimentation = listing.productData?.data?.experimentDetails
    listingPageEvents.viewed(listing, experimentation, { eventProps, eventSource })
  })
  useEffect(
    () => show(),
    [isCategoryLoading, selectedCategory?.id, selectedCategoryId, selectedSubCategoryId],
  )
  // A listing that was opened over this one has left its own category there.
  useOnFront(writeRecord)
}
