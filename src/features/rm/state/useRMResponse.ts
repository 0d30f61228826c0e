import { keepPreviousData } from '@tanstack/react-query'
import { useState } from 'react'
import { deliveredValues } from '@/core/config/RemoteConfig'
import { useOpeningQuery } from '@/core/requests/usePageQuery'
import { fetchRMs } from '../data/listing'
import { type PageRequest, readPage, type RMPageData } from '../data/page'
import { deliveredKeys, readSettings } from '../data/settings'

type Wanted = Pick<PageRequest, 'filterQuery' | 'chips'> & {
  /** What is on show gives way at once. */
  isAnew?: boolean
}

/** The raw materials of a category, and the quick filter that the customer has chosen. */
export function useRMResponse({ filterQuery: opening, ...category }: PageRequest) {
  const [{ isAnew = false, ...wanted }, setWanted] = useState<Wanted>({ filterQuery: opening })
  const { data, ...listing } = useOpeningQuery<RMPageData>({
    queryKey: ['rmListing', category, wanted.filterQuery],
    async queryFn({ client, queryKey }) {
      const [answer, valueOf] = await Promise.all([
        fetchRMs(category.categoryId, wanted.filterQuery),
        deliveredValues(deliveredKeys),
      ])
      const settings = readSettings(category.journey, valueOf)
      return readPage(answer, { ...category, ...wanted }, settings, client.getQueryData(queryKey))
    },
    placeholderData: keepPreviousData,
    // Each answer is reported as seen, also one that says the same as before.
    structuralSharing: false,
  })
  // The page before stands in for a chip's first try only.
  const isRetrying = listing.isPlaceholderData && listing.isFetched
  const page = isRetrying ? undefined : data
  const isFilterLoading = listing.isPlaceholderData && !isRetrying

  return {
    page,
    /** Whether there is nothing to show but that the page is on its way. A failure stays on show meanwhile. */
    isPageLoading: page ? isFilterLoading && isAnew : !listing.isFetched,
    isFilterLoading,
    isRefreshing: listing.isFetching && listing.isFetched && !isFilterLoading,
    filterQuery: wanted.filterQuery,
    setFilterQuery: (next: string, isScrolled: boolean) =>
      setWanted({ filterQuery: next, chips: page?.chips, isAnew: isScrolled }),
    refresh() {
      void listing.refetch()
    },
  }
}
