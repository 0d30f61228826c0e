/*
 * Draws prepared food, from nuggets to sliced sausage, as gradients plus shapes around the origin.
 * Loose food is scattered by heap, while patties, skewers, sausages and slices follow a fixed
 * layout with slight random changes. Thickness comes from a darker shape a little larger or lower
 * than the one painted over it. curry and rice pass their food through bowl and both name their
 * meat gradient piece.
 */
import { between, fade, glow, heap, lump, pick, place, times, type Random } from './brush'
import type { Draw } from './types'

/**
 * Offsets are fractions of the given size and stay below 0.72, which keeps crumbs off the outline.
 * For a width of 60 they reach 43.2 to either side.
 */
const crumbs = (random: Random, width: number, height: number, count: number) =>
  times(count, () => {
    const colour = pick(random, ['#ffe0a0', '#b9691f', '#8f4d14'])
    return `<circle cx="${between(random, -0.72, 0.72) * width}" cy="${between(random, -0.68, 0.68) * height}" r="${between(random, 1.5, 4)}" fill="${colour}" opacity=".6"/>`
  }).join('')

export const nuggets: Draw = (random) => ({
  defs: glow('crust', '#ffd588', '#e39a3b', '#a65f1b'),
  body: heap(random, 12, 160, 88)
    .map(([x, y]) =>
      place(
        `<path d="${lump(random, 60, 42, 0.12)}" fill="url(#crust)" stroke="#8f4d14" stroke-opacity=".5" stroke-width="2"/>${crumbs(random, 60, 42, 22)}`,
        x,
        y,
        between(random, -40, 40),
      ),
    )
    .join(''),
})

/**
 * The dark ellipse lies 18 lower and shows as the patty's side. Crumbs get a smaller size than the
 * patty, 80 by 46 against 98 by 60, to stay on its top.
 */
export const patties: Draw = (random) => ({
  defs: glow('crust', '#d99a63', '#a8623a', '#6d3719'),
  body: [
    [-96, -46],
    [92, -52],
    [-74, 60],
    [106, 52],
  ]
    .map(([x, y]) =>
      place(
        `<ellipse cy="18" rx="98" ry="62" fill="#5c2d13"/><path d="${lump(random, 98, 60, 0.03, 14)}" fill="url(#crust)"/>` +
          `<g stroke="#4a210d" stroke-width="9" stroke-linecap="round" opacity=".5"><path d="M-66-18L20-46M-74 12L62-32M-40 34L74-2"/></g>${crumbs(random, 80, 46, 14)}`,
        x!,
        y!,
      ),
    )
    .join(''),
})

export const skewers: Draw = (random) => ({
  defs: fade('kebab', '#d98a4e', '#a4501f', '#6d2d0e'),
  body: times(3, (row) =>
    place(
      `<path d="M-250 0H250" stroke="#d8b27c" stroke-width="8" stroke-linecap="round"/>` +
        times(3, (index) => {
          // Pieces are 120 wide and 130 apart, so 10 of the stick, which is painted first, shows
          // between them.
          const x = -130 + index * 130
          return (
            `<rect x="${x - 60}" y="-30" width="120" height="60" rx="28" fill="url(#kebab)"/>` +
            `<path d="M${x - 30}-28q8 28 0 56M${x + 4}-30q8 30 0 60M${x + 36}-26q8 26 0 52" fill="none" stroke="#4b1d08" stroke-width="6" opacity=".45"/>` +
            `<path d="M${x - 40}-16h70" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".3"/>`
          )
        }).join(''),
      0,
      -84 + row * 84,
      -9 + between(random, -3, 3),
    ),
  ).join(''),
})

/**
 * The origin is the foot of the leaf, so a turn swings it around its stem.
 */
const leaf = `<path d="M0 0c-14-8-16-26-4-34 6-10 20-6 20 4 12 2 14 18 2 24-4 8-12 10-18 6z" fill="#4f8a35"/><path d="M0 0q6-16 8-26" fill="none" stroke="#2f5e1c" stroke-width="2"/>`

/**
 * Content goes last to lie inside the rim. The shade gradient is not part of these drawings' defs,
 * so it has to come from the surrounding SVG.
 */
const bowl = (content: string) =>
  `<ellipse cy="20" rx="206" ry="150" fill="url(#shade)"/><ellipse rx="196" ry="140" fill="#f4eee4"/><ellipse rx="196" ry="140" fill="none" stroke="#cfc2ae" stroke-width="3"/><ellipse rx="172" ry="119" fill="#d8cbb8"/>${content}`

export const curry: Draw = (random) => {
  // The const assertion keeps the trios as fixed-length tuples, which lets TypeScript accept them
  // spread into glow. The meat keeps its own colours whichever gravy is picked.
  const gravy = pick(random, [
    ['#f9a44a', '#e2661f', '#b23f10'],
    ['#f2b24f', '#cf7f1e', '#94500d'],
    ['#d8573a', '#a92d1d', '#701710'],
  ] as const)
  return {
    defs: glow('gravy', ...gravy) + glow('piece', '#e9a06a', '#a9562a', '#7a3617'),
    body: bowl(
      `<ellipse cy="4" rx="168" ry="114" fill="url(#gravy)"/>` +
        heap(random, 8, 108, 62)
          .map(([x, y]) =>
            place(`<path d="${lump(random, 42, 28)}" fill="url(#piece)"/>`, x, y, between(random, -40, 40)),
          )
          .join('') +
        `<path d="M-110-12c50-50 130-40 150-4s-60 60-104 34-14-58 38-46" fill="none" stroke="#fff4df" stroke-width="9" stroke-linecap="round" opacity=".85"/>` +
        place(leaf, 20, 18, 10, 1.1) +
        place(leaf, 4, 14, -70, 0.9),
    ),
  }
}

export const rice: Draw = (random) => ({
  defs: glow('piece', '#e9a06a', '#a9562a', '#7a3617'),
  body: bowl(
    `<ellipse cy="4" rx="168" ry="114" fill="#e9bb55"/><g stroke-linecap="round" stroke-width="6.5">` +
      heap(random, 210, 158, 104)
        .map(([x, y]) => {
          // Half a turn is enough, since a grain looks the same from both ends.
          const turn = between(random, 0, Math.PI)
          const colour = pick(random, ['#fff9ea', '#fdf0cf', '#fbd77a', '#f2a93b'])
          // A grain is up to 15 long sideways but 11 upright, which flattens the rice as if seen
          // at an angle. Its position is written into the path, so the 210 grains need no place
          // around them.
          return `<path stroke="${colour}" d="M${x} ${y}l${Math.cos(turn) * 15} ${Math.sin(turn) * 11}"/>`
        })
        .join('') +
      '</g>' +
      heap(random, 5, 90, 48)
        .map(([x, y]) =>
          place(`<path d="${lump(random, 40, 27)}" fill="url(#piece)"/>`, x, y, between(random, -40, 40)),
        )
        .join('') +
      place(leaf, 10, 10, 0, 1.2) +
      place(leaf, -80, 40, 60),
  ),
})

/**
 * The dark stroke is 5 wider and 2 lower, so it shows 4.5 at the bottom and just 0.5 at the top.
 * Rows are 52 apart, close to that stroke's 53, so the sausages touch.
 */
export const sausages: Draw = (random) => ({
  defs: fade('casing', '#e89a72', '#bf5a38', '#8a3319'),
  body: times(5, (index) =>
    place(
      `<path d="M-150 14Q0-42 150 14" fill="none" stroke="#6e2611" stroke-width="53" stroke-linecap="round"/>` +
        `<path d="M-150 12Q0-44 150 12" fill="none" stroke="${index % 2 ? '#c9633d' : '#d37449'}" stroke-width="48" stroke-linecap="round"/>` +
        `<path d="M-140-2Q0-54 130-6" fill="none" stroke="#ffd9bf" stroke-width="8" stroke-linecap="round" opacity=".65"/>`,
      between(random, -10, 10),
      -100 + index * 52,
      between(random, -5, 5),
    ),
  ).join(''),
})

export const slices: Draw = (random) => ({
  defs: glow('cut', '#f9c9bb', '#ec9f90', '#d37c70'),
  body: times(7, (index) =>
    place(
      `<circle r="82" fill="#a94a40"/><circle r="78" fill="url(#cut)"/>` +
        times(16, () => {
          // Angle and distance place a speck on the round face. At most 66 out and 6 in radius, it
          // ends at 72, inside the cut's 78.
          const angle = between(random, 0, 2 * Math.PI)
          const reach = between(random, 8, 66)
          return `<circle cx="${Math.cos(angle) * reach}" cy="${Math.sin(angle) * reach}" r="${between(random, 2, 6)}" fill="${pick(random, ['#fdeae2', '#fdeae2', '#54302a'])}" opacity=".85"/>`
        }).join(''),
      -150 + index * 50,
      Math.sin(index * 1.05) * 34 + (index % 2) * 12,
    ),
  ).join(''),
})
