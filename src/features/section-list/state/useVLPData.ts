import { useState } from 'react'
import { usePageQuery } from '@/core/requests/usePageQuery'
import { Journey } from '@/shop/journeys/journeys'
import { fetchListing, type Opening } from '../data/listing'
import { pageKindOf } from '../data/pageKind'
import type { VLPPageData } from '../data/records'
import { type FilterChange, filterQuery, selectFilter, type Selection } from '../data/selection'

type Wanted = {
  selection: Selection
  /** The page on which the customer chose a filter. */
  before?: VLPPageData
}

/** The page's content, and the filter that the customer has chosen. */
export function useVLPData(opening: Opening) {
  const [{ selection, before }, setWanted] = useState<Wanted>({ selection: {} })
  const filter = filterQuery(selection)
  const listing = usePageQuery({
    queryKey: ['variantListing', opening, filter],
    queryFn: () => fetchListing(opening, selection, before),
    // What another customer sees comes in silence, another filter doesn't.
    placeholderData: (page: VLPPageData | undefined, last) =>
      last?.queryKey[2] === filter ? page : undefined,
  })
  const { data, isFetching, isPlaceholderData, isError } = listing
  const reload = () => void listing.refetch({ cancelRefetch: false })

  // The page stays what its first products made it, whatever a filter leaves of them.
  const [journey, setJourney] = useState<Journey>()
  const isOpen = !journey || journey === Journey.NULL
  if (data && isOpen && data.journey !== journey) setJourney(data.journey)

  return {
    page: isPlaceholderData || !(isFetching || isError) ? data : undefined,
    kind: pageKindOf(journey ?? '', opening.isCollection),
    journey,
    isLoading: isFetching,
    selection,
    setFilters(change: FilterChange) {
      const next = selectFilter(selection, change)
      setWanted({ selection: next, before: data ?? before })
      if (filterQuery(next) === filter) reload()
    },
    reload,
  }
}
