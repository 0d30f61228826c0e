/*
 * Turns a drawing made around the origin into a finished SVG: on a board and table, on a disc, or
 * alone. The random source is made from the drawing's name plus the whole variant, so the variant
 * influences the details as well as the layout. In photo the table, board, food, tilt and garnish
 * draw on that one source in turn, so a new random call shifts the numbers that later steps get.
 * The three kinds of picture end in svg, which wraps the markup and shortens its numbers.
 */
import { between, glow, pick, place, randomFrom, times, type Point, type Random } from './brush'
import { drawings, type Drawing } from './drawings'

const tables = [
  ['#f3ece2', '#d9cbb8'],
  ['#e6ebe6', '#bfccc2'],
  ['#f5e4dc', '#dcbcae'],
  ['#dfe6ec', '#b3c1cd'],
  ['#4b4f57', '#24262c'],
  ['#c99b6d', '#8d623b'],
] as const

const boards = [
  ['#fffdf9', '#e2d8ca'],
  ['#5b5f68', '#34363d'],
  ['#d7a875', '#a8743f'],
] as const

/**
 * Leaves step 12 right and 9 up along the stem, switching sides and shrinking from full size to
 * about 0.68 at the tip.
 */
const sprig =
  '<path d="M0 0q26-34 62-48" fill="none" stroke="#3d6b28" stroke-width="5" stroke-linecap="round"/>' +
  times(5, (index) =>
    place(
      '<ellipse cx="15" rx="17" ry="7" fill="#5b9440"/>',
      8 + index * 12,
      -10 - index * 9,
      index % 2 ? -100 : 14,
      1 - index * 0.08,
    ),
  ).join('')

const lemon =
  '<circle r="36" fill="#f2c230"/><circle r="31" fill="#fdf3c4"/>' +
  times(
    8,
    (index) => `<path d="M0-4L-9-26Q0-31 9-26z" fill="#f6d650" transform="rotate(${index * 45})"/>`,
  ).join('')

const chilli =
  '<path d="M-40 4C-20-16 20-18 48 8 18 4-14 12-40 4z" fill="#cf2a20"/><path d="M-40 4q-12-2-16-12" fill="none" stroke="#3d6b28" stroke-width="6" stroke-linecap="round"/>'

const pepper = (random: Random) =>
  times(
    7,
    () => `<circle cx="${between(random, -34, 34)}" cy="${between(random, -18, 18)}" r="4" fill="#2a2320"/>`,
  ).join('')

function garnish(random: Random, width: number) {
  // Opposite corners must have indexes that add up to 3, as the choice below relies on it.
  const corners: Point[] = [
    [84, 76],
    [width - 80, 82],
    [86, 378],
    [width - 78, 372],
  ]
  // Taking 3 minus the first corner gives the one diagonally across: top right, 1, goes with
  // bottom left, 2.
  const first = Math.floor(random() * 4)
  return [first, 3 - first]
    .map((corner, index) => {
      // The list is built before the pick, so the second garnish uses up the pepper's random
      // numbers even when the sprig is chosen.
      const thing = index ? pick(random, [sprig, pepper(random)]) : pick(random, [lemon, chilli, sprig])
      const [x, y] = corners[corner]!
      return place(thing, x, y, between(random, -30, 30))
    })
    .join('')
}

/**
 * Figures with three or more decimals are cut to one, so 12.3456 becomes 12.3 while an opacity of
 * .55 stays as it is. The shade gradient is defined here for the board and for drawings that refer
 * to it without defining it.
 */
const svg = (width: number, height: number, defs: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}"><defs><radialGradient id="shade"><stop offset=".55" stop-opacity=".32"/><stop offset="1" stop-opacity="0"/></radialGradient>${defs}</defs>${content}</svg>`.replace(
    /\d+\.\d{3,}/g,
    (figure) => Number(figure).toFixed(1),
  )

/** A product's picture: the food on a board on a table, no two alike. Raw materials have wide ones. */
export function photo(drawing: Drawing, variant: string) {
  const isClose = variant.endsWith('-close')
  const width = variant.endsWith('-wide') ? 922 : 660
  const random = randomFrom(drawing + variant)
  const table = pick(random, tables)
  const board = pick(random, boards)
  const { defs, body } = drawings[drawing](random)
  // The top lies 5 higher than the edge and is slightly smaller, so 7 of the darker edge shows at
  // the front as the board's thickness.
  const surface = `<ellipse cy="26" rx="272" ry="196" fill="url(#shade)"/><ellipse rx="258" ry="182" fill="${board[1]}"/><ellipse cy="-5" rx="256" ry="180" fill="url(#board)"/>`
  const food = place(body, 0, -6, between(random, -6, 6), 0.98)

  // Close up, the board's half width of 258 grows to about 366, past the 330 from the middle to
  // the side, so the board fills the frame's width and the garnish is left out.
  return svg(
    width,
    450,
    glow('table', ...table) + glow('board', ...board) + defs,
    `<rect width="${width}" height="450" fill="url(#table)"/>${place(surface + food, width / 2, 225, 0, isClose ? 1.42 : 1)}${isClose ? '' : garnish(random, width)}`,
  )
}

/** A category's picture: the food alone on a light disc. */
export function emblem(drawing: Drawing, variant: string) {
  const { defs, body } = drawings[drawing](randomFrom(drawing + variant))
  const disc = '<circle cx="200" cy="200" r="196" fill="url(#disc)"/>'
  return svg(400, 400, glow('disc', '#fdf8f1', '#f0e2d3') + defs, disc + place(body, 200, 200, 0, 0.86))
}

export function cutout(drawing: Drawing, variant: string) {
  const { defs, body } = drawings[drawing](randomFrom(drawing + variant))
  return svg(560, 380, defs, place(body, 280, 190, -6, 1.05))
}
