type CountTo<N extends number, Steps extends unknown[] = []> = Steps['length'] extends N
  ? Steps[number]
  : CountTo<N, [...Steps, Steps['length']]>

/** The steps of `size`, 1 to 125. */
type SizeStep = Exclude<CountTo<126>, 0>

/** Margins, paddings, gaps and offsets. */
export const space = {
  0: 2,
  1: 4,
  2: 8,
  3: 12,
  4: 16,
  5: 20,
  6: 24,
  7: 28,
  8: 32,
  9: 36,
  10: 40,
  11: 44,
  12: 48,
  13: 52,
  18: 72,
  19: 76,
} as const

/** Widths and heights: four points a step. */
export const size = Object.fromEntries(
  Array.from({ length: 125 }, (_, index) => [index + 1, (index + 1) * 4]),
) as Readonly<Record<SizeStep, number>>

export const radius = { 6: 6, 8: 8, 12: 12, 16: 16 } as const

export const zIndex = { 0: 0, 1: 100, 2: 200, 3: 300, 4: 400, 5: 500 } as const
