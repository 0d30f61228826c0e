import { useEffect, useEffectEvent, useRef } from 'react'

/** Calls back when a later build brings another value than the one before. */
export function useOnChange<Value>(value: Value, onChange: (value: Value) => void) {
  const last = useRef(value)
  const tell = useEffectEvent(onChange)
  useEffect(() => {
    if (last.current === value) return
    last.current = value
    tell(value)
  }, [value])
}
