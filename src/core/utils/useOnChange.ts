import { useEffectEvent, useLayoutEffect, useRef } from 'react'

/**
 * Calls back when a later build brings another value than the one before, ahead of all effects of that build: what
 * it has drawn anew may report at once, and tells both values too.
 */
export function useOnChange<Value>(value: Value, onChange: (value: Value, former: Value) => void) {
  const last = useRef(value)
  const tell = useEffectEvent(onChange)
  useLayoutEffect(() => {
    const former = last.current
    if (former === value) return
    last.current = value
    tell(value, former)
  }, [value])
}
