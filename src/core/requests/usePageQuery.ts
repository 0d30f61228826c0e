import { NavigationRouteContext } from '@react-navigation/native'
import { useQuery, useQueryClient, type UseQueryOptions } from '@tanstack/react-query'
import { use, useId } from 'react'
import { useCustomerKey } from '../launch/customer'
import { usePlatformValues } from '../launch/PlatformValues'

type Options<Data> = Pick<
  UseQueryOptions<Data>,
  'queryKey' | 'queryFn' | 'enabled' | 'placeholderData' | 'structuralSharing'
>

/** Tells this opening of a page from all others. It belongs in the key of whatever a page loads for itself. */
export function useOpening() {
  const id = useId()
  return use(NavigationRouteContext)?.key ?? id
}

/** What one opening of a page shows. The request leaves while the page is still being drawn, and nothing outlives it. */
export function useOpeningQuery<Data>({ queryKey, ...options }: Options<Data>) {
  const client = useQueryClient()
  const query = {
    ...options,
    gcTime: 0,
    // A slow phone may have the answer before the page is drawn, which must not ask again then.
    staleTime: 5000,
    queryKey: [...queryKey, useOpening()],
  }
  const isKnown = client.getQueryState(query.queryKey) !== undefined
  if (options.enabled !== false && !isKnown) void client.prefetchQuery(query)
  return useQuery(query)
}

/** The same for a page that loads anew for another customer or hub. */
export function usePageQuery<Data>({ queryKey, ...options }: Options<Data>) {
  return useOpeningQuery({ ...options, queryKey: [...queryKey, useCustomerKey(), usePlatformValues().hubId] })
}
