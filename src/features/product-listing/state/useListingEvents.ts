import { useEffect, useEffectEvent } from 'react'
import { PLPAnalyticsData } from '@/framework/click-stream/listingEvents'
import type { Params } from '@/core/host/types'
import { useEventProps, useEventSource } from '@/core/navigation/useEventProps'
import { useOnFocus } from '@/core/navigation/useOnFocus'
import { listingPageEvents, type ShownCategory } from '../analytics/listingPageEvents'

type Options = ShownCategory & { isCategoryLoading: boolean; experimentation?: Params }

/** Reports each category that the page shows, and keeps the record that the cards' events are built from. */
export function useListingEvents({ isCategoryLoading, experimentation, ...shown }: Options) {
  const eventProps = useEventProps()
  const eventSource = useEventSource()
  const { selectedCategory, selectedCategoryId, selectedSubCategoryId } = shown

  const writeRecord = () => {
    PLPAnalyticsData.data = {
      categoryId: selectedCategory?.id ?? selectedCategoryId,
      categoryName: selectedCategory?.subtitle ?? '',
      subCategoryId: selectedSubCategoryId,
    }
  }
  const show = useEffectEvent(() => {
    writeRecord()
    if (!isCategoryLoading) listingPageEvents.viewed(shown, experimentation, { eventProps, eventSource })
  })
  useEffect(
    () => show(),
    [isCategoryLoading, selectedCategory?.id, selectedCategoryId, selectedSubCategoryId],
  )
  // A listing that was opened from this one has left its own category there.
  useOnFocus(writeRecord)
}
