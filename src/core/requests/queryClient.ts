import { QueryCache, QueryClient } from '@tanstack/react-query'
import { notify } from '../reporting/notify'

/** What the pages have loaded. All roots of the runtime share it. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    // A request that got no answer has been reported already and fails with a text.
    onError: (error: unknown) => void (typeof error === 'string' || notify(error)),
  }),
})
