import { useEffect, useRef } from 'react'

/** Tells whether the customer is still on the page, for what would open something after a long wait. */
export function useIsHere() {
  const isHere = useRef(false)
  useEffect(() => {
    isHere.current = true
    return () => {
      isHere.current = false
    }
  }, [])
  return () => isHere.current
}
