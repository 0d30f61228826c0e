/*
 * Draws fish and seafood as SVG. Each drawing returns gradient definitions and a body that refers
 * to them by id, and the caller puts both into one picture. Fixed shapes are built once when the
 * module loads, while the random source varies turns, sizes or colours with each call. Ids such as
 * `shell` and `flesh` are used by several drawings with different colours, so two of these in one
 * SVG would clash.
 */
import { between, fade, glow, lump, pick, place, times } from './brush'
import type { Draw } from './types'

/**
 * Light tone, main tone and dark tone. The first two make the gradient, the dark one the fins and
 * lines.
 */
const coats = [
  ['#f3f6f8', '#a9bac6', '#5d7383'],
  ['#fbf1ea', '#e59a86', '#b4503f'],
  ['#eef3ee', '#9fb3a6', '#56695f'],
] as const

/**
 * The fish looks left: its nose is at x -178 and its body ends near 136, where the tail takes
 * over.
 */
const body = 'M-178 4C-130-56-30-78 62-46c34 12 56 28 74 44-18 20-42 38-76 50C-32 76-130 62-178 4z'

const scales = times(4, (row) =>
  times(8, (column) => {
    // Odd rows shift by 13, half a step, so that scales sit between those above. Row 1 starts at
    // -75 instead of -88.
    const x = -88 + column * 26 + (row % 2) * 13
    return `M${x} ${-32 + row * 17}q12 9 0 18`
  }).join(''),
).join('')

/**
 * Tail and fins come first so that the body covers their roots; scales, gill, shine and eye lie on
 * top. The `coat` gradient must be defined by the caller.
 */
const fishOf = (coat: string) =>
  `<path d="M120-4c24-14 42-38 62-52 8 30 2 74 4 108-24-10-46-34-66-50z" fill="${coat}" opacity=".95"/>` +
  `<path d="M-60-56c26-34 82-36 104-8zM-40 58c18 26 50 26 66 2z" fill="${coat}" opacity=".85"/>` +
  `<path d="${body}" fill="url(#coat)" stroke="${coat}" stroke-width="2"/>` +
  `<path d="${scales}" fill="none" stroke="${coat}" stroke-width="2.4" opacity=".4"/>` +
  `<path d="M-104-46c18 28 18 66 0 96" fill="none" stroke="${coat}" stroke-width="4" opacity=".7"/>` +
  `<path d="M-140-30C-80-62 20-62 90-28 20-46-70-48-140-30z" fill="#fff" opacity=".55"/>` +
  `<path d="M-84 10q34-6 46 14-28 10-46-14z" fill="${coat}" opacity=".6"/>` +
  `<circle cx="-136" cy="-8" r="10" fill="#fff"/><circle cx="-137" cy="-8" r="6" fill="#1c1c21"/><circle cx="-139" cy="-10" r="2" fill="#fff"/>`

export const wholeFish: Draw = (random) => {
  // Chosen once for both fish, because they share the one `coat` gradient.
  const coat = pick(random, coats)
  return {
    defs: fade('coat', coat[1], coat[0], coat[1]),
    body: [-62, 56]
      .map((y, index) => place(fishOf(coat[2]), index * 20 - 10, y, -8 + between(random, -4, 4), 1.02))
      .join(''),
  }
}

/**
 * The dark outer shape is slightly larger than the flesh over it, and what shows around the edge
 * is the skin.
 */
const steak =
  `<path d="M-88-6C-86-62-42-84 2-84s88 24 88 80c0 44-28 78-58 88-16 4-18-18-30-18s-16 22-32 18c-32-10-58-46-58-90z" fill="#72838f"/>` +
  `<path d="M-79-6C-78-54-38-75 2-75s79 22 79 71c0 38-24 66-50 76-10 2-12-18-29-18s-20 20-31 18c-26-10-50-40-50-78z" fill="url(#flesh)"/>` +
  `<path d="M2-70v60M-62-28q30 0 50 22M66-28q-30 0-50 22M-58 22q26-16 46-16M62 22Q36 6 16 6" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".65"/>` +
  `<circle cx="2" cy="0" r="12" fill="#fff6ec" stroke="#d7a796" stroke-width="3"/><circle cx="2" cy="0" r="4" fill="#b86a60"/>` +
  `<path d="M-12 50q14-14 28 0l-6 20h-16z" fill="#8d4a48" opacity=".45"/>`

/**
 * Later steaks overlap earlier ones, so the two nearer the bottom come last.
 */
export const steaks: Draw = (random) => ({
  defs: glow('flesh', '#fdeee6', '#f4cabb', '#dd9d8e'),
  body: [
    [-122, -44],
    [22, -66],
    [-44, 52],
    [116, 38],
  ]
    .map(([x, y]) => place(steak, x!, y!, between(random, -28, 28), 0.95))
    .join(''),
})

/**
 * Takes the colours first and returns a drawing, so that two kinds of fillet share one shape.
 */
const filletOf =
  (tones: readonly [string, string, string], stripe: string): Draw =>
  (random) => ({
    defs: fade('flesh', ...tones),
    body: [-56, 52]
      .map((y, index) =>
        place(
          `<path d="M-178 12c18-48 66-62 132-60 76 2 152 12 214 40 14 10 6 24-8 30-58 24-150 38-236 34-60-2-104-14-102-44z" fill="url(#flesh)" stroke="${tones[2]}" stroke-opacity=".6" stroke-width="2"/>` +
            times(9, (line) => {
              // The stripes get shorter towards the narrow end: the first starts at x -128 and
              // drops 78, the ninth starts at 120 and drops 54.
              const x = -128 + line * 31
              return `<path d="M${x} ${-38 + line * 1.5}q24 30 4 ${78 - line * 3}" fill="none" stroke="${stripe}" stroke-width="4.5" opacity=".7"/>`
            }).join('') +
            `<path d="M-140-14C-90-42 30-40 120-16 30-28-80-28-140-14z" fill="#fff" opacity=".45"/>`,
          index * 24 - 12,
          y,
          between(random, -9, -2),
        ),
      )
      .join(''),
  })

export const fillet = filletOf(['#fffaf4', '#f8e3d5', '#deb7a4'], '#fff')
export const salmon = filletOf(['#ffb48c', '#f47f55', '#d4552f'], '#ffd9c2')

/** Rings that grow smaller along one curl, and the tail at its end. */
const prawn =
  `<path d="M12 42C-6 24-26 24-38 34c6 4 8 8 8 12-6 4-10 12-8 20 20 2 42-8 50-24z" fill="#ee7a52" stroke="#c9532f" stroke-width="2"/>` +
  times(8, (index) => {
    // Eight rings run from angle -2.5 to 1.14 while their size falls from 29 to 15. Each covers
    // part of the one before, which gives the look of overlapping shell.
    const angle = -2.5 + index * 0.52
    const size = 29 - index * 2
    return `<ellipse cx="${Math.cos(angle) * 44}" cy="${Math.sin(angle) * 40}" rx="${size}" ry="${size * 0.86}" fill="url(#shell)" stroke="#dd6a45" stroke-width="2.4"/>`
  }).join('') +
  `<path d="M-40-46q16-20 44-16" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6"/>`

/**
 * Places are fixed and only the turn is random, up to 50 degrees either way, so the heap keeps its
 * shape. The lower rows come last and lie in front.
 */
export const prawns: Draw = (random) => ({
  defs: glow('shell', '#ffe8dc', '#fbb295', '#ee7f58'),
  body: [
    [-128, -58],
    [-24, -84],
    [86, -64],
    [-150, 36],
    [-56, 22],
    [48, 24],
    [146, 20],
    [-10, 96],
    [98, 98],
  ]
    .map(([x, y]) => place(prawn, x!, y!, between(random, -50, 50), 0.9))
    .join(''),
})

export const squid: Draw = (random) => ({
  defs: glow('ring', '#fff', '#f6ecec', '#d9c4cb'),
  body: times(13, (index) => {
    // A spiral from the middle outwards: the first ring has reach 0, the last about 0.96, so
    // centres stay within 160 by 88.
    const angle = index * 2.4
    const reach = Math.sqrt(index / 13)
    const size = between(random, 34, 50)
    // The same ellipse is stroked twice, 23 wide and then 20, which leaves a darker rim of 1.5 on
    // both edges.
    return place(
      `<ellipse rx="${size}" ry="${size * 0.72}" fill="none" stroke="#bfa3ae" stroke-width="23"/><ellipse rx="${size}" ry="${size * 0.72}" fill="none" stroke="url(#ring)" stroke-width="20"/>`,
      Math.cos(angle) * reach * 160,
      Math.sin(angle) * reach * 88,
      between(random, -40, 40),
    )
  }).join(''),
})

export const shells: Draw = (random) => ({
  defs: glow('shell', '#6d7f9d', '#2f3c55', '#141b2b') + glow('inside', '#ffd9a1', '#f2994a', '#c9642a'),
  body: times(11, (index) => {
    const angle = index * 2.4
    // The added 0.4 keeps the first shell off the exact middle, at a reach of about 0.19.
    const reach = Math.sqrt((index + 0.4) / 11)
    // One shape serves as both halves, turned apart by 40 degrees, with the uneven flesh laid over
    // them.
    const half = 'M0 62C-46 40-50-28 0-66 50-28 46 40 0 62z'
    return place(
      `<path d="${half}" fill="url(#shell)" transform="rotate(-24)"/><path d="${half}" fill="#dfe4ee" transform="rotate(16)scale(.96)"/><path d="${lump(random, 25, 40, 0.12)}" fill="url(#inside)" transform="rotate(14)"/>`,
      Math.cos(angle) * reach * 165,
      Math.sin(angle) * reach * 90,
      between(random, -80, 80),
      0.92,
    )
  }).join(''),
})

/**
 * Legs and claw of the right side only; `crab` mirrors them for the left.
 */
const side =
  `<g fill="none" stroke="#c2512c" stroke-width="15" stroke-linecap="round" stroke-linejoin="round"><path d="M84 4l62-22 32 34M86 26l60 8 22 40M72 46l44 30 6 38"/></g>` +
  `<path d="M74-34q50-18 62-56" fill="none" stroke="#d8663a" stroke-width="22" stroke-linecap="round"/>` +
  `<path d="M112-84c-8-44 26-66 54-58-18 8-22 20-20 30 10-10 24-14 34-8-2 34-42 58-68 36z" fill="url(#shell)" stroke="#b4481f" stroke-width="2"/>`

/**
 * Uses no random numbers, so it looks the same for every seed. The limbs are drawn before the
 * shell, which hides where they join.
 */
export const crab: Draw = () => ({
  defs: glow('shell', '#ffb27f', '#ec7440', '#b8451d'),
  body: place(
    side +
      `<g transform="scale(-1 1)">${side}</g>` +
      `<path d="M-112-6c4-44 56-62 112-62S108-50 112-6C108 48 56 76 0 76S-108 48-112-6z" fill="url(#shell)" stroke="#b4481f" stroke-width="2.5"/>` +
      `<path d="M-74-30c34-22 108-24 140-4-46-8-94-8-140 4z" fill="#fff" opacity=".45"/>` +
      `<path d="M-44 24q20 16 44 0 24 16 44 0" fill="none" stroke="#a83f18" stroke-width="4" stroke-linecap="round" opacity=".6"/>` +
      `<g fill="#1c1c21"><circle cx="-26" cy="-70" r="9"/><circle cx="26" cy="-70" r="9"/></g><g fill="#fff"><circle cx="-29" cy="-73" r="3"/><circle cx="23" cy="-73" r="3"/></g>`,
    0,
    16,
    0,
    1.02,
  ),
})
