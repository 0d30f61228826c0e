/** How much of the time between two moments has passed, from 0 to 1. */
export const elapsedShare = (from: number, until: number, now: number) =>
  until > from ? Math.min(1, Math.max(0, (now - from) / (until - from))) : 1

const units: Record<string, number | undefined> = {
  seconds: 1000,
  minutes: 60_000,
  hours: 3_600_000,
  days: 86_400_000,
}

/** A unit that is not known leaves milliseconds. */
export const convertToMilliseconds = (value: number, unit: string) => value * (units[unit.toLowerCase()] ?? 1)
