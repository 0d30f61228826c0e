/*
 * Draws eggs, jars and spices in the same form as the other foods: gradient definitions, and a
 * body that uses them by id. Eggs are the same on every call, while jars and spices vary with the
 * random source they are given.
 */
import { between, fade, glow, heap, lump, pick, place, times } from './brush'
import type { Draw } from './types'

const eggsOf =
  (tones: readonly [string, string, string]): Draw =>
  () => ({
    defs: glow('egg', ...tones),
    body:
      `<rect x="-196" y="-112" width="392" height="240" rx="34" fill="#b7a68f"/><rect x="-188" y="-112" width="376" height="226" rx="30" fill="#d9cab4"/>` +
      times(6, (index) => {
        // Three columns and two rows: egg 4 falls in the middle of the lower row, at 0, 54.
        const x = -122 + (index % 3) * 122
        const y = -54 + Math.floor(index / 3) * 108
        return place(
          `<ellipse cy="10" rx="54" ry="50" fill="#a08e76"/><path d="M0-60c30 0 46 38 46 62S26 46 0 46-46 28-46 2s16-62 46-62z" fill="url(#egg)"/><ellipse cx="-14" cy="-26" rx="11" ry="17" fill="#fff" opacity=".6" transform="rotate(18)"/>`,
          x,
          y,
        )
      }).join(''),
  })

export const eggs = eggsOf(['#ffffff', '#f6efe6', '#d6c8b6'])
export const brownEggs = eggsOf(['#f6cfa6', '#d99a64', '#a9683a'])

export const jar: Draw = (random) => {
  // One pair of colours serves both the gradient and the bits floating in it, which take the
  // darker one.
  const content = pick(random, [
    ['#f08a4b', '#c04a1c'],
    ['#e7b84f', '#b07c1c'],
    ['#c9453a', '#8a1f1d'],
    ['#8aa651', '#55702a'],
  ] as const)
  return {
    defs: fade('content', ...content) + fade('lid', '#4b4b50', '#1f1f24'),
    body:
      `<rect x="-112" y="-122" width="224" height="256" rx="36" fill="#fff" opacity=".55"/>` +
      `<rect x="-102" y="-96" width="204" height="220" rx="28" fill="url(#content)"/>` +
      heap(random, 26, 84, 92)
        .map(
          ([x, y]) =>
            `<circle cx="${x}" cy="${y + 12}" r="${between(random, 3, 10)}" fill="${content[1]}" opacity=".6"/>`,
        )
        .join('') +
      `<rect x="-102" y="-30" width="204" height="104" fill="#fffaf1"/><path d="M-102-22H102M-102 66H102" stroke="#d11243" stroke-width="3"/>` +
      `<path d="M-46 22c14-22 38-26 56-6l18-14v40l-18-14c-18 18-42 14-56-6z" fill="#d11243"/>` +
      `<rect x="-104" y="-164" width="208" height="52" rx="12" fill="url(#lid)"/><path d="M-84-104v212" stroke="#fff" stroke-width="11" stroke-linecap="round" opacity=".5"/>`,
  }
}

/**
 * Each row mixes numbers with a colour, so its values are typed as either; hence the `Number`
 * calls when placing.
 */
export const spices: Draw = (random) => ({
  defs: glow('dish', '#8b8f96', '#4a4d54'),
  body: [
    [-120, -36, '#c8461e'],
    [26, -70, '#e0a42a'],
    [-10, 68, '#7a4a24'],
    [142, 36, '#a52a1c'],
  ]
    .map(([x, y, colour]) =>
      place(
        `<circle r="80" fill="url(#dish)"/><circle r="67" fill="${colour}"/><path d="${lump(random, 44, 38, 0.1)}" fill="#fff" opacity=".16"/>` +
          times(40, () => {
            const angle = between(random, 0, 2 * Math.PI)
            // At most 62, so that a grain of radius 2 stays inside the spice's circle of 67.
            const reach = between(random, 0, 62)
            return `<circle cx="${Math.cos(angle) * reach}" cy="${Math.sin(angle) * reach}" r="2" fill="${pick(random, ['#fff', '#2a1208'])}" opacity=".3"/>`
          }).join(''),
        Number(x),
        Number(y),
      ),
    )
    .join(''),
})
