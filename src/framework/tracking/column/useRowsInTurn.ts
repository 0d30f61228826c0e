import { useEffect, useState } from 'react'

/** A row comes after this long even if the phone is never idle. */
const PATIENCE = 300

/**
 * How many of a page's rows are drawn: first those that its first screen has room for, then one more whenever nothing
 * else is to be done.
 */
export function useRowsInTurn(count: number, firstRows = Infinity) {
  const [drawn, setDrawn] = useState(firstRows)
  const isWhole = drawn >= count
  useEffect(() => {
    if (isWhole) return
    const next = requestIdleCallback(() => setDrawn(drawn + 1), { timeout: PATIENCE })
    return () => cancelIdleCallback(next)
  }, [isWhole, drawn])
  return Math.min(drawn, count)
}
