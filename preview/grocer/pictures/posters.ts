/*
 * Composes the large pictures as finished strings when the module loads, so a request just looks
 * one up. plates sets several drawings on one sheet and sheet adds the cloth and what lies over
 * the food, while question shows a single small drawing. Drawings on one sheet put their gradients
 * into the same defs, so a plan must combine drawings whose gradient ids differ. The helpers have
 * to stand above posters, since its entries call them straight away.
 */
import { place, randomFrom, times } from './brush'
import { drawings, type Drawing } from './drawings'
import { lettering } from './lettering'

/**
 * Coordinates stay in the small units while the stated size is double: a 360 by 430 sheet asks for
 * 720 by 860. In a box of another shape the picture fills it and is cropped, with the top kept and
 * the sides cut evenly.
 */
const svg = (width: number, height: number, defs: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * 2}" height="${height * 2}" preserveAspectRatio="xMidYMin slice"><defs>${defs}</defs>${content}</svg>`

const cloth = (top: string, bottom: string) =>
  `<linearGradient id="cloth" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`

/** Food on round plates, each at its place. */
function plates(plan: [drawing: Drawing, x: number, y: number, radius: number][]) {
  // The random source depends on the name alone, not on the place in the plan.
  const foods = plan.map(([drawing]) => drawings[drawing](randomFrom(drawing)))
  // Dividing the radius by 250 fits a drawing that reaches 250 from its middle exactly to the
  // plate. The salmon's radius of 72 gives a scale of 0.288.
  const dishes = plan.map(([, x, y, radius], index) =>
    place(
      `<circle r="${radius + 7}" fill="#000" opacity=".08" cy="5"/><circle r="${radius + 4}" fill="#e7ddd2"/><circle r="${radius}" fill="#fffdf9"/>${place(foods[index]!.body, 0, 0, -6, radius / 250)}`,
      x,
      y,
    ),
  )
  return { defs: foods.map(({ defs }) => defs).join(''), body: dishes.join('') }
}

/**
 * The count is part of the seed text, so a different count starts from a different source. A strip
 * takes three random numbers, for x, y and turn, while the colours simply go round in fives.
 */
const confetti = (count: number, width: number, height: number) => {
  const random = randomFrom(`confetti ${count}`)
  const colours = ['#f7c855', '#26955d', '#f5576e', '#0ba5ec', '#d11243']
  return times(
    count,
    (index) =>
      `<rect width="9" height="5" rx="1" fill="${colours[index % 5]}" transform="translate(${random() * width} ${random() * height})rotate(${random() * 180})"/>`,
  ).join('')
}

const sheet = (top: string, bottom: string, food: ReturnType<typeof plates>, more = '') =>
  svg(
    360,
    430,
    cloth(top, bottom) + food.defs,
    `<rect width="360" height="430" fill="url(#cloth)"/>${food.body}${more}`,
  )

/** Leaves room for a question under the food. */
function question(drawing: Drawing) {
  // At 0.34 a drawing that reaches 180 below its middle ends near 149, which leaves about 90 of
  // the 240 free.
  const { defs, body } = drawings[drawing](randomFrom(drawing))
  return svg(360, 240, defs, place(body, 180, 88, 0, 0.34))
}

const chef = svg(
  129,
  140,
  '',
  '<path d="M14 140c0-36 18-50 50-50s50 14 50 50z" fill="#fff"/><path d="M52 84h24v18q-12 12-24 0z" fill="#b9794f"/><ellipse cx="64" cy="66" rx="22" ry="27" fill="#c98b60"/><path d="M42 60q0-24 22-24t22 24q-6-12-22-12t-22 12z" fill="#2a1c16"/><path d="M40 44q-14-6-10-20 6-12 18-8 16-16 32 0 14-4 18 8 4 14-10 20v6H40z" fill="#fff" stroke="#e7e7e7"/><path d="M54 74q10 9 20 0" fill="none" stroke="#7c3f24" stroke-width="2.5" stroke-linecap="round"/><circle cx="55" cy="63" r="2.4" fill="#2a1c16"/><circle cx="73" cy="63" r="2.4" fill="#2a1c16"/><path d="M64 102v38M56 112h1M56 124h1" stroke="#c0c1c3" stroke-width="2" stroke-linecap="round"/>',
)

/** Large pictures that belong to one page. */
export const posters = {
  chef,
  gift: svg(
    360,
    780,
    cloth('#8c0f31', '#630130'),
    `<rect width="360" height="780" fill="url(#cloth)"/><circle cx="300" cy="90" r="190" fill="#fff" opacity=".05"/><path d="M0 470Q180 400 360 470V780H0z" fill="#fdf3f6"/><g opacity=".5">${confetti(46, 360, 260)}</g>`,
  ),
  preferences: sheet(
    '#fdf3f6',
    '#ffe3ea',
    plates([
      ['salmon', 112, 120, 72],
      ['drumsticks', 258, 96, 58],
      ['chops', 238, 226, 66],
      ['prawns', 98, 262, 52],
    ]),
  ),
  reward: sheet(
    '#fff5dc',
    '#ffe1a3',
    plates([['prawns', 180, 150, 88]]),
    confetti(40, 360, 130) +
      lettering('₹50 off for you', { x: 180, y: 308, size: 26, colour: '#3a0019', isCentred: true }) +
      lettering('on seafood in your next order', {
        x: 180,
        y: 336,
        size: 15,
        colour: '#3a0019',
        isCentred: true,
      }),
  ),
  meats: question('chops'),
  cut: question('chunks'),
  frequency: question('curry'),
  credit: sheet('#f6fdf7', '#c5efcc', plates([['curry', 180, 128, 78]])),
} as const

/**
 * Follows the keys of posters, so a new entry can be addressed through posterUrl without a change
 * here.
 */
export type Poster = keyof typeof posters
