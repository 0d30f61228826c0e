import type { QueryClient } from '@tanstack/react-query'
import { cartEntry } from './cartQueries'

let changesUnderway = 0
let isReadDue = false

/**
 * Sends a change and reads the cart again after it. A read that crosses a change could bring back the quantity from
 * before: it is dropped, and the next waits for the answers of all changes.
 */
export async function changeCart<Answer>(
  queryClient: QueryClient,
  send: () => Promise<Answer>,
  isTaken: (answer: Answer) => boolean = () => true,
) {
  if (queryClient.isFetching(cartEntry)) {
    isReadDue = true
    void queryClient.cancelQueries(cartEntry)
  }
  changesUnderway += 1
  try {
    const answer = await send()
    if (isTaken(answer)) isReadDue = true
    return answer
  } finally {
    changesUnderway -= 1
    if (isReadDue && changesUnderway === 0) {
      isReadDue = false
      void queryClient.refetchQueries(cartEntry)
    }
  }
}
