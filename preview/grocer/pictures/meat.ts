/*
 * Draws raw meat as SVG around the origin, with gradients returned in defs and shapes in body.
 * pile and minced take their colours on import and return a Draw, which gets its random source
 * when a picture is made. Shapes refer to gradients by id, and pile and chops both define meat, so
 * two such drawings in one SVG would share one set of colours. Later shapes cover earlier ones, so
 * the order of the strings is the order of the layers.
 */
import { between, fade, glow, heap, lump, pick, place, times, type Random } from './brush'
import type { Draw } from './types'

type Tones = readonly [light: string, middle: string, dark: string]

const gloss = (random: Random, width: number, height: number) =>
  place(
    `<path d="${lump(random, width * 0.42, height * 0.2, 0.2)}" fill="#fff" opacity=".34"/>`,
    -width * 0.24,
    -height * 0.42,
    -16,
  )

const bone = `<ellipse rx="15" ry="13" fill="#f6ead9" stroke="#d9b9a0" stroke-width="2.5"/><ellipse rx="7" ry="6" fill="#c4695c"/>`

type Piece = (random: Random, width: number, height: number) => string

/**
 * Detail and gloss get the piece's own varied size, so they grow and shrink with it. At the
 * default 64 a piece's width runs from 51.2 to 73.6.
 */
const pile =
  (tones: Tones, detail: Piece, [width, height] = [64, 46], count = 13): Draw =>
  (random) => ({
    defs: glow('meat', ...tones) + glow('meat2', tones[0], tones[1], tones[1]),
    body: heap(random, count, 165, 92)
      .map(([x, y]) => {
        const [w, h] = [width * between(random, 0.8, 1.15), height * between(random, 0.85, 1.15)]
        // Listing meat twice tilts the choice towards the gradient with the dark edge.
        const fill = pick(random, ['meat', 'meat', 'meat2'])
        const piece = `<path d="${lump(random, w, h)}" fill="url(#${fill})" stroke="${tones[2]}" stroke-opacity=".45" stroke-width="2"/>`
        return place(piece + detail(random, w, h) + gloss(random, w, h), x, y, between(random, -35, 35))
      })
      .join(''),
  })

const oftenBone: Piece = (random, width) => (random() < 0.38 ? place(bone, width * 0.5, 6) : '')

const fatStreaks: Piece = (random, width, height) =>
  times(2, (index) => {
    // The two streaks lie at 0.35 of the height above and below the middle: -16.1 and 16.1 for a
    // height of 46.
    const y = (index - 0.5) * height * 0.7
    return `<path d="M${-width * 0.6} ${y}q${width * 0.5} ${between(random, -18, 18)} ${width * 1.1} 0" fill="none" stroke="#fbe3da" stroke-width="${between(random, 3, 7)}" stroke-linecap="round" opacity=".75"/>`
  }).join('') + oftenBone(random, width, height)

const spiced: Piece = (random, width, height) =>
  times(9, () => {
    const colour = pick(random, ['#5d1c08', '#8c2f0c', '#3f6b24', '#f7c855'])
    return `<circle cx="${between(random, -0.6, 0.6) * width}" cy="${between(random, -0.55, 0.6) * height}" r="${between(random, 1.5, 3.6)}" fill="${colour}" opacity=".8"/>`
  }).join('')

const nothing: Piece = () => ''

export const chunks = pile(['#fbe0d3', '#f0b3a3', '#cf7a6d'], oftenBone)
export const redChunks = pile(['#e2756a', '#b93639', '#741a24'], fatStreaks)
export const marinated = pile(['#f5a04c', '#d95a1f', '#8f2c0d'], spiced)
export const offal = pile(['#a4463f', '#6f1f26', '#3d0d16'], nothing, [82, 50], 9)

/**
 * A dark lump goes first to fill the gaps between strands. The replace matches the empty start of
 * the joined strands once and puts the opening group tag there, which gives them their round ends
 * and lack of fill.
 */
const minced =
  (tones: Tones): Draw =>
  (random) => ({
    defs: glow('under', tones[1], tones[2]),
    body:
      `<path d="${lump(random, 190, 112, 0.06, 12)}" fill="url(#under)"/>` +
      heap(random, 150, 178, 102)
        .map(([x, y]) => {
          // One bend serves both strokes of a strand, so the 10 wide light one leaves an even 1.5
          // of the 13 wide dark one on either side.
          const bend = between(random, -16, 16)
          const strand = `M-17 0q17 ${bend} 34 0`
          return place(
            `<path d="${strand}" stroke="${tones[2]}" stroke-width="13"/><path d="${strand}" stroke="${pick(random, tones.slice(0, 2))}" stroke-width="10"/>`,
            x,
            y - 8,
            between(random, -70, 70),
          )
        })
        .join('')
        .replace(/^/, '<g fill="none" stroke-linecap="round">') +
      '</g>',
  })

export const mince = minced(['#f8cabd', '#eda898', '#cb7b6d'])
export const redMince = minced(['#dc6d63', '#c04444', '#8a2329'])

export const chops: Draw = (random) => ({
  defs: glow('meat', '#dd6a60', '#b93639', '#85202a') + fade('rib', '#fffaf0', '#dcc3a4'),
  body: [-118, 0, 118]
    .map((x, index) => {
      // The rib comes first so that the fat hides its lower end, and the smaller lump of meat
      // leaves a rim of fat about 15 wide.
      const chop =
        `<path d="M28 -6C66 -40 92 -88 104 -132c6-14 28-8 24 8-12 54-42 110-86 146z" fill="url(#rib)" stroke="#c9a986" stroke-width="2"/>` +
        `<path d="${lump(random, 78, 64, 0.08)}" fill="#f7e3d6" stroke="#dab7a4" stroke-width="2"/>` +
        `<path d="${lump(random, 63, 50, 0.12)}" fill="url(#meat)"/>` +
        `<path d="M-34 10q26-26 62-10M-18 28q22-10 40-4" fill="none" stroke="#f9d9cf" stroke-width="5" stroke-linecap="round" opacity=".7"/>` +
        gloss(random, 60, 48)
      // The middle chop sits 18 higher than its neighbours, at 22 instead of 40.
      return place(chop, x - 20, 40 - (index % 2) * 18, between(random, -14, 4))
    })
    .join(''),
})

export const bacon: Draw = () => ({
  defs: fade('rasher', '#d4574d', '#a8302f'),
  body: times(5, (index) => {
    // Six humps of 63 run from -190 to 188, and each t mirrors the curve before it, so they
    // alternate up and down.
    const wave = 'M-190 0q32-22 63 0t63 0 63 0 63 0 63 0 63 0'
    const line = (width: number, colour: string, y = 0) =>
      `<path d="${wave}" transform="translate(0 ${y})" stroke="${colour}" stroke-width="${width}"/>`
    // The dark band is 2 wider and 3 lower than the red one, so 4 of it shows as a lower edge.
    return place(
      `<g fill="none" stroke-linejoin="round">${line(50, '#7d2020', 3)}${line(48, '#c8463f')}${line(9, '#fbe2d4', -15)}${line(7, '#f5cdbd', 3)}${line(10, '#fdeadd', 18)}</g>`,
      0,
      -108 + index * 52,
      -5 + (index % 2) * 3,
    )
  }).join(''),
})
