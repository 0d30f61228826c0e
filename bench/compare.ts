const LEAST_ROUNDS = 6
const MOST_MILLISECONDS = 45_000
/** How far the two halves of the rounds may still differ. */
const TOLERANCE = 0.03

/** The medians of both sides. */
export type Compared = { ours: number; bare: number; scatter: number; rounds: number }

type Sample<Name extends string> = Record<Name, number>

export const median = (values: number[]) => {
  const sorted = [...values].sort((one, other) => one - other)
  const middle = sorted.length >> 1
  return sorted.length % 2 ? sorted[middle]! : (sorted[middle - 1]! + sorted[middle]!) / 2
}

/**
 * Measures both sides in turn, so that a busy machine slows them alike, until the relation of their medians holds.
 * `scatter` is what that still differs by between every other round and the rest.
 */
export async function compare<Name extends string>(sides: {
  ours: () => Promise<Sample<Name>>
  bare: () => Promise<Sample<Name>>
}) {
  const rounds: { ours: Sample<Name>; bare: Sample<Name> }[] = []

  const medians = (name: Name, counted = rounds) => ({
    ours: median(counted.map(({ ours }) => ours[name])),
    bare: median(counted.map(({ bare }) => bare[name])),
  })
  const scatterOf = (name: Name) => {
    const [one, other] = [0, 1].map((half) => {
      const { ours, bare } = medians(
        name,
        rounds.filter((_, round) => round % 2 === half),
      )
      return ours / bare
    })
    return Math.abs(one! / other! - 1)
  }
  const names = () => Object.keys(rounds[0]!.ours) as Name[]

  const start = Date.now()
  const isTimeLeft = () => Date.now() - start < MOST_MILLISECONDS
  while (
    rounds.length < LEAST_ROUNDS ||
    (isTimeLeft() && names().some((name) => scatterOf(name) > TOLERANCE))
  ) {
    const isOursFirst = rounds.length % 2 === 0
    const first = isOursFirst ? await sides.ours() : undefined
    const bare = await sides.bare()
    rounds.push({ ours: first ?? (await sides.ours()), bare })
  }
  const results = names().map((name) => [
    name,
    { ...medians(name), scatter: scatterOf(name), rounds: rounds.length },
  ])
  return Object.fromEntries(results) as Record<Name, Compared>
}
