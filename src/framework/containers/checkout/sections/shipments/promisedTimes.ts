const TIME = /\b\d{1,2}(?::\d{2})?\s?(?:AM|PM)\b/g

/** From when to when a delivery is promised. Words without exactly two times in them stand for both. */
export function extractTimeSlots(promise: string) {
  const [start, end, ...others] = promise.match(TIME) ?? []
  if (start && end && others.length === 0) return { start, end }
  return { start: promise.trim(), end: promise.trim() }
}
