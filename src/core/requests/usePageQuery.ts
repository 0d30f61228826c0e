import { useQuery, useQueryClient, type UseQueryOptions } from '@tanstack/react-query'
import { useCustomerKey } from '../launch/customer'
import { usePlatformValues } from '../launch/PlatformValues'

type Options<Data> = Pick<UseQueryOptions<Data>, 'queryKey' | 'queryFn' | 'enabled' | 'placeholderData'>

/** Each page loads once as it opens, and offers to try again by itself. Nothing outlives it. */
const loadedByPage = {
  networkMode: 'always',
  retry: false,
  refetchOnMount: 'always',
  staleTime: Infinity,
  gcTime: 0,
} as const

/** What a page shows to this customer. The request leaves while the page is still being drawn. */
export function usePageQuery<Data>({ queryKey, ...options }: Options<Data>) {
  const client = useQueryClient()
  const query = {
    ...loadedByPage,
    ...options,
    queryKey: [...queryKey, useCustomerKey(), usePlatformValues().hubId],
  }
  const isKnown = client.getQueryState(query.queryKey) !== undefined
  if (options.enabled !== false && !isKnown) void client.prefetchQuery(query)
  return useQuery(query)
}
