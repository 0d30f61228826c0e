import { onPhone, type Phone } from './phone'

/** A browser settles once which compiled code it keeps, and so how fast it is. */
const BROWSERS = 5
const ROUNDS = 3

type Sample<Name extends string> = Record<Name, number>

export type Sides<Name extends string> = {
  ours: () => Promise<Sample<Name>>
  bare: () => Promise<Sample<Name>>
}

type Medians = { ours: number; bare: number }

/** The medians over all browsers, and the relation of the two sides in each, lowest first. */
export type Compared = Medians & { relations: number[] }

const sorted = (values: number[]) => [...values].sort((one, other) => one - other)

export const median = (values: number[]) => {
  const ordered = sorted(values)
  const middle = ordered.length >> 1
  return ordered.length % 2 ? ordered[middle]! : (ordered[middle - 1]! + ordered[middle]!) / 2
}

const medians = (samples: Medians[]): Medians => ({
  ours: median(samples.map(({ ours }) => ours)),
  bare: median(samples.map(({ bare }) => bare)),
})

/** Measures both sides in turn, so that a busy machine slows them alike. */
async function measure<Name extends string>(sides: Sides<Name>) {
  const rounds: { ours: Sample<Name>; bare: Sample<Name> }[] = []
  while (rounds.length < ROUNDS) {
    const isOursFirst = rounds.length % 2 === 0
    const first = isOursFirst ? await sides.ours() : undefined
    const bare = await sides.bare()
    rounds.push({ ours: first ?? (await sides.ours()), bare })
  }
  const names = Object.keys(rounds[0]!.ours) as Name[]
  return names.map((name) => ({
    name,
    ...medians(rounds.map(({ ours, bare }) => ({ ours: ours[name], bare: bare[name] }))),
  }))
}

/** Compares both sides in one new browser after another, each of which `getReady` prepares for them. */
export async function compare<Name extends string>(
  origin: string,
  getReady: (phone: Phone) => Promise<Sides<Name>> | Sides<Name>,
) {
  const browsers: Awaited<ReturnType<typeof measure<Name>>>[] = []
  while (browsers.length < BROWSERS) {
    browsers.push(await onPhone(origin, async (phone) => measure(await getReady(phone))))
  }
  const results = browsers[0]!.map(({ name }, index): [Name, Compared] => {
    const measured = browsers.map((figures) => figures[index]!)
    return [name, { ...medians(measured), relations: sorted(measured.map(({ ours, bare }) => ours / bare)) }]
  })
  return Object.fromEntries(results) as Record<Name, Compared>
}
