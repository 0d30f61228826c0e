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
  const [applied] = useState(finalFilter)
  const [selectedFilters, setSelectedFilters] = useState(applied)
  const { result, isLoading, hasFailed } = useLatest(selectedFilters, async (filters) =>
    filters === applied ? productCount : productCountFetch(Object.values(filters)),
  )
  const count = result ?? productCount

  return {
    selectedFilters,
    toggle(filterId: number, optionId: number, isTicked: boolean) {
      setSelectedFilters(getFilterObject(selectedFilters, filterId, isTicked, optionId))
    },
    count,
    isCounting: isLoading && selectedFilters !== applied,
    // After a failed count nobody knows that there is nothing to see.
    canApply: count > 0 || hasFailed,
  }
}
