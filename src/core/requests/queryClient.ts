import { QueryCache, QueryClient } from '@tanstack/react-query'
import { notify } from '../reporting/notify'

/** What the pages have loaded. All roots of the runtime share it. */
export const queryClient = new QueryClient({
  // The browser is to load no other way than the apps, where no window tells of its focus or connection.
  defaultOptions: { queries: { networkMode: 'always', retry: false, refetchOnWindowFocus: false } },
  queryCache: new QueryCache({
    // A request that got no answer has been reported already and fails with a text.
    onError: (error: unknown) => void (typeof error === 'string' || notify(error)),
  }),
})
