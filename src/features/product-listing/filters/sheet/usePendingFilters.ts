import { useState } from 'react'
import { useLatest } from '@/core/requests/useLatest'
import { getFilterObject } from '../../data/filters'
import type { FilterCriterion, FilterSelection } from '../../data/records'

type Options = {
  finalFilter?: FilterSelection
  productCount: number
  productCountFetch: (filters: FilterCriterion[]) => Promise<number>
}

/** The selection that the customer is putting together, and how many items it would show. */
export function usePendingFilters({ finalFilter = {}, productCount, productCountFetch }: Options) {
  const [edited, setEdited] = useState<FilterSelection>()
  const selectedFilters = edited ?? finalFilter
  const counted = useLatest(edited, (filters) => productCountFetch(Object.values(filters)))
  const count = counted.result ?? productCount

  return {
    selectedFilters,
    toggle(filterId: number, optionId: number, isTicked: boolean) {
      setEdited(getFilterObject(selectedFilters, filterId, isTicked, optionId))
    },
    count,
    isCounting: edited !== undefined && counted.isLoading,
    // After a failed count nobody knows that there is nothing to see.
    canApply: count > 0 || counted.hasFailed,
  }
}
