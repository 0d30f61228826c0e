/*
 * Draws raw poultry from a few fixed outlines, with randomness mostly in the tilt. The drumstick
 * and wing are markup without gradients of their own, so a drawing that uses them must put flesh,
 * and for the drumstick also bone, into its defs. wholeBird reuses both and mirrors them for the
 * other side. breast defines flesh in its own pinker tones, so it can't share an SVG with the
 * others without one of them changing colour.
 */
import { between, fade, glow, lump, outline, place, times } from './brush'
import type { Draw } from './types'

const skin = ['#fdeadb', '#f3bfa6', '#d38f77'] as const
/**
 * This is finished gradient markup, not a list of colours like skin, so it is added to defs as it
 * is.
 */
const boneColours = fade('bone', '#fffaf0', '#dbc5a8')

export const breast: Draw = (random) => ({
  defs: glow('flesh', '#fde6da', '#f5bfae', '#dd9183'),
  body: [-1, 1]
    .map((side) => {
      // Both fillets have this same outline and differ in place and tilt. They are about 132 high
      // but 112 apart, so the second overlaps the first.
      const fillet = outline([
        [-150, -12],
        [-100, -62],
        [-10, -70],
        [90, -44],
        [165, 8],
        [88, 42],
        [-20, 62],
        [-110, 46],
      ])
      // Six lines run from x -105 to 85, each starting 3 lower than the one before to follow the
      // fillet's slope.
      const grain = times(6, (index) => {
        const x = -105 + index * 38
        return `<path d="M${x} ${-34 + index * 3}q26 34 10 66" fill="none" stroke="#fff4ec" stroke-width="3" opacity=".55"/>`
      }).join('')
      return place(
        `<path d="${fillet}" fill="url(#flesh)" stroke="#cf8174" stroke-opacity=".5" stroke-width="2"/>${grain}` +
          `<path d="M-112-28c40-34 110-34 168-12-60-8-118-4-168 12z" fill="#fff" opacity=".45"/>`,
        side * 12,
        side * 56,
        side * 7 + between(random, -5, 5),
      )
    })
    .join(''),
})

/**
 * The bone starts at 60 and the flesh, painted over it, reaches 88, which hides the joint.
 */
const drumstick =
  `<path d="M60-13h86c0-20 30-22 32-3 16 4 16 26 0 30-2 19-32 17-32-3H60z" fill="url(#bone)" stroke="#c9ab8b" stroke-width="2"/>` +
  `<path d="M-112 0c0-46 44-66 88-58 46 8 74 38 112 44 10 4 10 24 0 28-38 6-66 36-112 44-44 8-88-12-88-58z" fill="url(#flesh)" stroke="#b9705a" stroke-opacity=".5" stroke-width="2"/>` +
  `<path d="M-86-18c16-26 54-30 84-16-30-4-58 2-84 16z" fill="#fff" opacity=".5"/>`

/**
 * Odd ones shift 26 to the right and tilt 14 more, so the row looks laid by hand.
 */
export const drumsticks: Draw = (random) => ({
  defs: glow('flesh', ...skin) + boneColours,
  body: times(4, (index) =>
    place(
      drumstick,
      (index % 2) * 26 - 26,
      -102 + index * 66,
      -12 + (index % 2) * 14 + between(random, -5, 5),
      0.94,
    ),
  ).join(''),
})

/**
 * Turns around the origin near its middle, so the spots in wings are roughly centres.
 */
const wing =
  `<path d="M-84 34C-70-24-20-52 8-22c20-30 66-44 92-12 12 16 0 34-18 30-26-8-44 4-54 28-16 34-44 30-58 10-10 26-62 34-54 0z" fill="url(#flesh)" stroke="#b9705a" stroke-opacity=".5" stroke-width="2"/>` +
  `<path d="M-58 10c10-24 34-34 54-22M24-22c18-16 42-22 60-6" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".5"/>` +
  `<path d="M8-22c-2 20 2 34 6 46" fill="none" stroke="#b9705a" stroke-width="3" opacity=".4"/>`

export const wings: Draw = (random) => ({
  defs: glow('flesh', ...skin),
  body: [
    [-100, -70],
    [64, -78],
    [-134, 10],
    [24, 0],
    [132, 18],
    [-62, 78],
    [82, 84],
  ]
    .map(([x, y]) => place(wing, x!, y!, between(random, -30, 30), 1.02))
    .join(''),
})

/**
 * Flips around the origin, so it has to come before place moves the drawing. With the opposite x
 * and tilt it then gives an exact counterpart, as in wholeBird, where the wings go under the body
 * and the legs go last to cross over it.
 */
const mirrored = (drawing: string) => `<g transform="scale(-1 1)">${drawing}</g>`

/** From above: the breast in the middle, the wings beside it and the legs crossed in front. */
export const wholeBird: Draw = (random) => ({
  defs: glow('flesh', ...skin) + boneColours,
  body:
    place(wing, -128, -40, -74, 0.82) +
    place(mirrored(wing), 128, -40, 74, 0.82) +
    `<path d="${lump(random, 142, 124, 0.02, 10)}" fill="url(#flesh)" stroke="#b9705a" stroke-opacity=".5" stroke-width="2"/>` +
    `<path d="M0-112C-8-40-6 20 0 74" fill="none" stroke="#c98670" stroke-width="4" opacity=".5"/>` +
    `<path d="M-96-52c18-38 52-50 80-42-32 8-56 24-80 42zM22-92c26 2 50 12 64 32-24-16-44-24-64-32z" fill="#fff" opacity=".55"/>` +
    place(mirrored(drumstick), 74, 74, -22, 0.86) +
    place(drumstick, -74, 74, 22, 0.86),
})
