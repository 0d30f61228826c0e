import { useNetInfo } from '@react-native-community/netinfo'
import { useInfiniteQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState } from 'react'
import { usePlatformValues } from '@/core/launch/PlatformValues'
import { useOpening } from '@/core/requests/usePageQuery'
import { getPageCount } from '@/core/utils/common'
import { searchEvents } from '../analytics/searchEvents'
import { fetchSearchResults } from '../data/searchResults'

const MIN_CHARACTERS = 2
const PAGE_SIZE = 100
const QUIET = 300

/** Searches for the text once the customer pauses. Results never stay for another text than their own. */
export function useSearchService(text: string, categoryId?: number) {
  const query = useSettled(text)
  const { hubId } = usePlatformValues()
  const { isConnected, isInternetReachable } = useNetInfo()
  const isOffline = isConnected === false && !isInternetReachable

  const { data, ...search } = useInfiniteQuery({
    queryKey: ['search', hubId, categoryId, query, useOpening()],
    queryFn: ({ pageParam: page }) => fetchSearchResults({ query, page, size: PAGE_SIZE, categoryId }),
    initialPageParam: 0,
    getNextPageParam: ({ totalCount = 0, size = PAGE_SIZE }, pages) =>
      pages.length < getPageCount(totalCount, size) ? pages.length : undefined,
    // Offline it waits, and goes on by itself.
    enabled: query.length >= MIN_CHARACTERS && !isOffline,
    staleTime: Infinity,
    gcTime: 0,
  })

  const isSearching = text.length >= MIN_CHARACTERS
  const isSettled = isSearching && text === query
  const found = isSettled ? data : undefined
  const totalCount = found?.pages.at(-1)?.totalCount ?? 0
  const report = useEffectEvent(() => searchEvents.resultsViewed(query, totalCount, categoryId))
  useEffect(() => {
    if (found) report()
  }, [found])

  return {
    /** The text is long enough to be searched for. */
    isSearching,
    isLoading: isSearching && (!isSettled || search.isLoading),
    isOffline: isOffline && !data,
    results: found && {
      ...found.pages[0],
      totalCount,
      products: found.pages.flatMap(({ products }) => products),
    },
    reload: () => void search.refetch(),
    isLoadingMore: search.isFetchingNextPage,
    hasMoreFailed: search.isFetchNextPageError,
    loadMore() {
      if (search.hasNextPage && !search.isFetchingNextPage) void search.fetchNextPage()
    },
  }
}

export type SearchState = ReturnType<typeof useSearchService>
export type FoundResults = NonNullable<SearchState['results']>

function useSettled(text: string) {
  const [settled, setSettled] = useState(text)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), QUIET)
    return () => clearTimeout(timer)
  }, [text])
  return settled
}
