import { useEffect, useEffectEvent, useState } from 'react'

type Settled<Request, Result> = {
  /** The newest request that has ended, well or not. */
  request?: Request
  hasFailed?: boolean
  /** What the last good answer brought, and to which request. */
  result?: Result
  answered?: Request
}

/** Sends a request at once, and hands its answer to whoever asks first for the same. */
function sendAhead<Request, Result>(
  request: Request | undefined,
  load: (request: Request) => Promise<Result>,
) {
  let answer = request && load(request)
  // Whoever takes it hears of a failure.
  answer?.catch(() => {})
  return (wanted: Request) => {
    const taken = wanted === request ? answer : undefined
    answer = undefined
    return taken
  }
}

/**
 * Loads anew whenever `request` is another object, and waits while there is none. Only the newest request counts:
 * whatever arrives for an earlier one is dropped. The first one leaves while the page that waits for it is being drawn.
 */
export function useLatest<Request extends object, Result>(
  request: Request | undefined,
  load: (request: Request) => Promise<Result>,
) {
  const [settled, setSettled] = useState<Settled<Request, Result>>({})
  const [takeFirst] = useState(() => sendAhead(request, load))
  const start = useEffectEvent((wanted: Request) => takeFirst(wanted) ?? load(wanted))

  useEffect(() => {
    if (!request) return
    let isNewest = true
    start(request).then(
      (result) => isNewest && setSettled({ request, result, answered: request }),
      () => isNewest && setSettled((before) => ({ ...before, request, hasFailed: true })),
    )
    return () => {
      isNewest = false
    }
  }, [request])

  const { result, answered, hasFailed } = settled
  const isLoading = !request || settled.request !== request
  return { result, answered, isLoading, hasFailed: !isLoading && Boolean(hasFailed) }
}
