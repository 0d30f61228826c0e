import { useState } from 'react'
import { useLatest } from '@/core/requests/useLatest'

/** Loads one record of the page, and again when told to. What came before stays until the next has come. */
export function useRecord<Record>(load: () => Promise<Record>, isWanted = true) {
  const [request, setRequest] = useState({})
  const { result, isLoading, hasFailed } = useLatest(isWanted ? request : undefined, load)
  return { record: result, isLoading, hasFailed, reload: () => setRequest({}) }
}
