import { useEffect, useState } from 'react'

/** A row comes after this long even if the phone is never idle. */
const PATIENCE = 300

/** The others wait no longer than this for what is still missing on the first screen. */
const LOADING_PATIENCE = 1000

/**
 * How many of a page's rows are drawn: first those that its first screen has room for, then one more whenever nothing
 * else is to be done.
 */
export function useRowsInTurn(count: number, firstRows = Infinity, isFirstScreenLoading = false) {
  const [drawn, setDrawn] = useState(firstRows)
  const isWhole = drawn >= count
  const isWaiting = isFirstScreenLoading && drawn === firstRows
  useEffect(() => {
    if (isWhole) return
    const drawNext = () => setDrawn(drawn + 1)
    if (isWaiting) {
      const timer = setTimeout(drawNext, LOADING_PATIENCE)
      return () => clearTimeout(timer)
    }
    const next = requestIdleCallback(drawNext, { timeout: PATIENCE })
    return () => cancelIdleCallback(next)
  }, [isWhole, isWaiting, drawn])
  return Math.min(drawn, count)
}
