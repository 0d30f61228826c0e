import { useState } from 'react'
import { notify } from '@/core/reporting/notify'
import { useLatest } from '@/core/requests/useLatest'
import { Journey } from '@/shop/journeys/journeys'
import { fetchListing, type Opening } from '../data/listing'
import { pageKindOf } from '../data/pageKind'
import type { VLPPageData } from '../data/records'
import { type FilterChange, selectFilter, type Selection } from '../data/selection'

/** What the customer wants to see. Each new object loads anew; a silent one leaves the page on show meanwhile. */
type Wanted = {
  selection: Selection
  /** The page on which the customer chose a filter. */
  before?: VLPPageData
  isSilent?: boolean
}

/** The page's content, and the filter that the customer has chosen. */
export function useVLPData(opening: Opening) {
  const [wanted, setWanted] = useState<Wanted>({ selection: {} })
  const { selection, before, isSilent = false } = wanted

  const { result, answered, isLoading, hasFailed } = useLatest(wanted, (now) =>
    fetchListing(opening, now.selection, now.before).catch((error) => {
      // A request that got no answer has been reported already and fails with a text.
      if (typeof error !== 'string') notify(error)
      throw error
    }),
  )
  // The page stays what its first products made it, whatever a filter leaves of them.
  const [journey, setJourney] = useState<Journey>()
  const isOpen = !journey || journey === Journey.NULL
  if (result && isOpen && result.journey !== journey) setJourney(result.journey)

  const isShown = answered?.selection === selection && (isSilent || (!isLoading && !hasFailed))
  return {
    page: isShown ? result : undefined,
    kind: pageKindOf(journey ?? '', opening.isCollection),
    journey,
    isLoading,
    selection,
    setFilters: (change: FilterChange) =>
      setWanted({ selection: selectFilter(selection, change), before: result ?? before }),
    reload: () => setWanted({ selection, before }),
    refresh: () => setWanted({ selection, before, isSilent: true }),
  }
}
