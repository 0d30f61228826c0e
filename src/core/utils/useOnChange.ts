import { useEffectEvent, useLayoutEffect, useRef } from 'react'

/**
 * Calls back when a later build brings another value than the one before, ahead of all effects of that build: what
 * it has drawn anew may report at once, and tells the value too.
 */
export function useOnChange<Value>(value: Value, onChange: (value: Value) => void) {
  const last = useRef(value)
  const tell = useEffectEvent(onChange)
  useLayoutEffect(() => {
    if (last.current === value) return
    last.current = value
    tell(value)
  }, [value])
}
