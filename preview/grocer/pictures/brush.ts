/**
 * Supplies the tools the drawings share: repeatable random numbers, soft shapes, gradients and
 * placing. A drawing receives one `Random` and draws from it in turn, so adding, removing or
 * reordering calls changes what comes after. Shapes are made around the origin and then moved by
 * `place`. Gradients are returned as definitions, which the drawing refers to by id.
 */
export type Point = [x: number, y: number]
export type Random = () => number

/** Numbers from 0 to 1 that are the same for the same text. */
export function randomFrom(seed: string): Random {
  let state = [...seed].reduce((hash, letter) => Math.imul(hash ^ letter.charCodeAt(0), 16777619), 2166136261)
  return () => {
    state = Math.imul(state ^ (state >>> 15), state | 1)
    state ^= state + Math.imul(state ^ (state >>> 7), state | 61)
    // The shift by 0 makes the number unsigned; divided by 2 to the 32nd it stays below 1, so
    // `pick` never reaches past the end.
    return ((state ^ (state >>> 14)) >>> 0) / 4294967296
  }
}

export const between = (random: Random, low: number, high: number) => low + random() * (high - low)

export const pick = <Value>(random: Random, values: readonly Value[]) =>
  values[Math.floor(random() * values.length)]!

export const times = <Value>(count: number, make: (index: number) => Value) =>
  Array.from({ length: count }, (_, index) => make(index))

/** A closed outline that runs softly through the points. */
export function outline(points: Point[]) {
  // Wraps around, so the outline closes smoothly: of 8 points, -1 is the last and 9 the second.
  const at = (index: number) => points[(index + points.length) % points.length]!
  const curves = points.map((point, index) => {
    const [before, next, after] = [at(index - 1), at(index + 1), at(index + 2)]
    // Control points follow the line between the neighbours. For 0, 30, 60, 90 the curve from 30
    // to 60 gets 40 and 50.
    const bend = (axis: 0 | 1) => [
      point[axis] + (next[axis] - before[axis]) / 6,
      next[axis] - (after[axis] - point[axis]) / 6,
    ]
    const [x1, x2] = bend(0)
    const [y1, y2] = bend(1)
    return `C${x1} ${y1} ${x2} ${y2} ${next[0]} ${next[1]}`
  })
  return `M${at(0)[0]} ${at(0)[1]}${curves.join('')}Z`
}

/** A round thing that no machine made. */
export const lump = (random: Random, width: number, height: number, unevenness = 0.16, corners = 8) =>
  outline(
    times(corners, (index) => {
      const angle = (index / corners) * 2 * Math.PI
      const reach = 1 + between(random, -unevenness, unevenness)
      return [Math.cos(angle) * width * reach, Math.sin(angle) * height * reach]
    }),
  )

/**
 * SVG applies these from right to left, so content is scaled and turned about its own origin
 * before it moves.
 */
export const place = (content: string, x: number, y: number, turn = 0, scale = 1) =>
  `<g transform="translate(${x} ${y})rotate(${turn})scale(${scale})">${content}</g>`

type Stops = readonly string[]
/**
 * Spreads the colours evenly, three at 0, 0.5 and 1. It needs at least two, as one would divide by
 * zero.
 */
const stopsOf = (colours: Stops) =>
  colours
    .map((colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`)
    .join('')

/** Light from the upper left, as in every picture here. */
export const glow = (id: string, ...colours: Stops) =>
  `<radialGradient id="${id}" cx=".36" cy=".28" r=".85">${stopsOf(colours)}</radialGradient>`

export const fade = (id: string, ...colours: Stops) =>
  `<linearGradient id="${id}" x2=".3" y2="1">${stopsOf(colours)}</linearGradient>`

/** A heap seen from the front: the farther pieces first. */
export function heap(random: Random, count: number, width: number, height: number): Point[] {
  const spots = times(count, (index): Point => {
    // Steps of about the golden angle, with the root below, spread the pieces evenly instead of
    // crowding the middle.
    const angle = index * 2.4
    const reach = Math.sqrt((index + 0.5) / count)
    return [
      Math.cos(angle) * reach * width + between(random, -8, 8),
      Math.sin(angle) * reach * height + between(random, -6, 6),
    ]
  })
  return spots.sort((one, other) => one[1] - other[1])
}
