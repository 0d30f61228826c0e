import { useState } from 'react'

/**
 * A value made at the first build, and made again when it has grown out of date: lists draw one row after
 * another with the same components.
 */
export function useRenewed<Value>(create: () => Value, isCurrent: (value: Value) => boolean) {
  const [value, setValue] = useState(create)
  if (isCurrent(value)) return value
  const renewed = create()
  setValue(renewed)
  return renewed
}
