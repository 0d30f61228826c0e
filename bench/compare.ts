const LEAST_ROUNDS = 5
const MOST_MILLISECONDS = 35_000
/** How far the two halves of the rounds may still differ. */
const TOLERANCE = 0.05

const median = (values: number[]) => [...values].sort((one, other) => one - other)[values.length >> 1]!

type Sides<Name extends string> = Record<Name, () => Promise<number>>

/** Measures the sides in turn until their medians hold still, so that a busy machine slows all of them alike. */
export async function measureInTurn<Name extends string>(sides: Sides<Name>): Promise<Record<Name, number>> {
  const names = Object.keys(sides) as Name[]
  const samples = Object.fromEntries(names.map((name) => [name, [] as number[]])) as Record<Name, number[]>

  const isSteady = (name: Name) => {
    const halves = [0, 1].map((half) => median(samples[name].filter((_, round) => round % 2 === half)))
    return Math.abs(halves[0]! / halves[1]! - 1) < TOLERANCE
  }

  const start = Date.now()
  const isTimeLeft = () => Date.now() - start < MOST_MILLISECONDS
  for (let round = 0; round < LEAST_ROUNDS || (isTimeLeft() && !names.every(isSteady)); round++) {
    const order = round % 2 ? names : [...names].reverse()
    for (const name of order) samples[name].push(await sides[name]())
  }
  return Object.fromEntries(names.map((name) => [name, median(samples[name])])) as Record<Name, number>
}
