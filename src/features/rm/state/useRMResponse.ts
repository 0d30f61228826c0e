import { useState } from 'react'
import { deliveredValues } from '@/core/config/RemoteConfig'
import { notify } from '@/core/reporting/notify'
import { useLatest } from '@/core/requests/useLatest'
import { fetchRMs } from '../data/listing'
import { deliveredKeys, type PageRequest, readPage, type RMPageData } from '../data/page'

/** What the customer wants to see. Each new object loads anew. */
type Wanted = Pick<PageRequest, 'filterQuery' | 'chips'> & {
  isRefresh?: boolean
  /** The page that a refresh renews. After a failure there is none, and all loads anew. */
  before?: RMPageData
  /** What is on show gives way at once. */
  isAnew?: boolean
}

/** The raw materials of a category, and the quick filter that the customer has chosen. */
export function useRMResponse({ filterQuery: opening, ...category }: PageRequest) {
  const [wanted, setWanted] = useState<Wanted>({ filterQuery: opening })
  const { filterQuery, isRefresh = false, isAnew = false } = wanted

  // A failure is a result as well: it stays on show until something better has come.
  const { result, isLoading } = useLatest(wanted, async (now): Promise<{ page?: RMPageData }> => {
    const { filterQuery, chips, before } = now
    try {
      const [answer, valueOf] = await Promise.all([
        fetchRMs(category.categoryId, filterQuery),
        deliveredValues(deliveredKeys),
      ])
      return { page: readPage(answer, { ...category, filterQuery, chips }, before, valueOf) }
    } catch (error) {
      // A request that got no answer has been reported already and fails with a text.
      if (typeof error !== 'string') notify(error)
      return {}
    }
  })
  const page = result?.page
  const chips = page?.chips ?? wanted.chips

  return {
    page,
    /** Whether there is nothing to show but that the page is on its way. */
    isPageLoading: isLoading && (!result || isAnew),
    isFilterLoading: isLoading && !isRefresh,
    isRefreshing: isLoading && isRefresh,
    filterQuery,
    setFilterQuery: (next: string, isScrolled: boolean) =>
      setWanted({ filterQuery: next, chips, isAnew: isScrolled }),
    refresh: () => setWanted({ filterQuery, chips, isRefresh: true, before: page }),
  }
}
