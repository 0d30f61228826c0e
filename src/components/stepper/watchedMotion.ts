import { useEffect, useState } from 'react'
import { wait } from '@/core/utils/timing'

let ended: Promise<unknown> = Promise.resolve()

/** The customer watches something move for that long. */
export const noteMotion = (duration: number) => void (ended = wait(duration))

/** For what would make the motion stutter: a new value is drawn after it. */
export function useAfterMotion<Value>(value: Value) {
  const [drawn, setDrawn] = useState(() => value)
  useEffect(() => {
    let isNewest = true
    void ended.then(() => isNewest && setDrawn(() => value))
    return () => {
      isNewest = false
    }
  }, [value])
  return drawn
}
