import type { QueryClient } from '@tanstack/react-query'
import { cartEntry } from './cartQueries'
import { isChangeUnderway, keepUnderway } from './changesUnderway'

/**
 * Sends a change and reads the cart again after it. A read that crosses a change could bring back the quantity from
 * before: one that is on its way is dropped, and the next waits until all changes have ended.
 */
export async function changeCart<Answer>(
  queryClient: QueryClient,
  send: () => Promise<Answer>,
  isTaken: (answer: Answer) => boolean = () => true,
) {
  let isReadDue = !isChangeUnderway() && queryClient.isFetching(cartEntry) > 0
  if (isReadDue) void queryClient.cancelQueries(cartEntry)

  const change = send()
  keepUnderway(change)
  try {
    const answer = await change
    if (isTaken(answer)) isReadDue = true
    return answer
  } finally {
    // A read that is running by now has waited for this change.
    if (isReadDue) void queryClient.refetchQueries(cartEntry, { cancelRefetch: false })
  }
}
