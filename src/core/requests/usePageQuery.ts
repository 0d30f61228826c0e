import { useQuery, useQueryClient, type UseQueryOptions } from '@tanstack/react-query'
import { useCustomerKey } from '../launch/customer'
import { usePlatformValues } from '../launch/PlatformValues'

type Options<Data> = Pick<
  UseQueryOptions<Data>,
  'queryKey' | 'queryFn' | 'enabled' | 'placeholderData' | 'structuralSharing'
>

/** What a page shows to this customer. The request leaves while the page is still being drawn, and nothing outlives it. */
export function usePageQuery<Data>({ queryKey, ...options }: Options<Data>) {
  const client = useQueryClient()
  const query = {
    ...options,
    gcTime: 0,
    // A slow phone may have the answer before the page is drawn, which must not ask again then.
    staleTime: 5000,
    queryKey: [...queryKey, useCustomerKey(), usePlatformValues().hubId],
  }
  const isKnown = client.getQueryState(query.queryKey) !== undefined
  if (options.enabled !== false && !isKnown) void client.prefetchQuery(query)
  return useQuery(query)
}
