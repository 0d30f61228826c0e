/*
 * Puts together the picture for a stage of an order from a still place and a thing that can move.
 * The places and most parts are strings made on import, while a thing is a function that runs when
 * its layer is wanted. Things are drawn around a point near the ground at their middle, and scene
 * moves that point to the same spot in the frame. Both layers have the same frame, so laid over
 * each other they match the whole scene.
 */
import { drawings } from './drawings'
import { place, randomFrom, times } from './brush'

const WIDTH = 656
const HEIGHT = 408

const houses = times(7, (index) => {
  // The remainder gives uneven heights without a random source: 90, 143, 126, 109 and so on,
  // staying below 160.
  const height = 90 + ((index * 53) % 70)
  const windows = times(4, (spot) => {
    // Two columns and two rows: spot 3 lands at 50, 54.
    const [x, y] = [16 + (spot % 2) * 34, 20 + Math.floor(spot / 2) * 34]
    return `<rect x="${x}" y="${y}" width="16" height="20" rx="3" fill="#fff" opacity=".75"/>`
  }).join('')
  const wall = `<rect width="82" height="${height + 40}" rx="6" fill="${['#f6d9cf', '#e9dcf2', '#d6e6f2'][index % 3]}"/>`
  // The extra 40 of wall brings the foot to 340, below the road's upper edge at 318. The street
  // paints the road after the houses, which hides that part.
  return place(wall + windows, index * 96 - 6, 300 - height)
}).join('')

const street =
  `<rect width="${WIDTH}" height="${HEIGHT}" fill="#fff7ef"/><circle cx="540" cy="78" r="38" fill="#ffe0a3"/>${houses}` +
  `<rect y="318" width="${WIDTH}" height="90" fill="#d9dde3"/><path d="M0 362H${WIDTH}" stroke="#fff" stroke-width="6" stroke-dasharray="44 30"/>`

const table =
  `<rect width="${WIDTH}" height="${HEIGHT}" fill="#eaf6fb"/><circle cx="328" cy="190" r="176" fill="#fff" opacity=".7"/>` +
  `<rect y="322" width="${WIDTH}" height="86" fill="#d7a875"/><rect y="322" width="${WIDTH}" height="10" fill="#e8c195"/>`

const wheel = (x: number) =>
  place('<circle r="36" fill="#2b2b2e"/><circle r="20" fill="#e9e9e9"/><circle r="6" fill="#85858d"/>', x, 0)

/**
 * The wheels' centres lie at 0 and reach down 36. After scene's scaling that is near 376, on the
 * road. The head and the case stand outside the group, as they are filled shapes and not strokes.
 */
const scooter = `<g fill="none" stroke-linecap="round" stroke-linejoin="round">${wheel(-96)}${wheel(104)}
  <path d="M-128-30Q-118-78-62-78H-6L20-22H62L78-104" stroke="#d11243" stroke-width="26"/>
  <path d="M62-128H98" stroke="#2b2b2e" stroke-width="9"/>
  <path d="M-70-98H-4" stroke="#2b2b2e" stroke-width="16"/>
  <path d="M-34-112L-14-192" stroke="#26955d" stroke-width="52"/>
  <path d="M-30-104L34-92L40-34" stroke="#3f4a63" stroke-width="28"/>
  <path d="M-8-182L34-138L84-130" stroke="#26955d" stroke-width="20"/></g>
  <circle cx="0" cy="-240" r="32" fill="#c98a5e"/><path d="M-36-238a36 38 0 0172 0z" fill="#d11243"/>
  <g transform="translate(-156 -196)"><rect width="92" height="92" rx="10" fill="#d11243"/><rect x="16" y="34" width="60" height="24" rx="5" fill="#fff"/></g>`

const bag = (colour: string, shade: string) =>
  `<path d="M-46-150v-26a46 46 0 0192 0v26" fill="none" stroke="${shade}" stroke-width="12"/>` +
  `<path d="M-104-156H104L92 20H-92z" fill="${colour}"/><path d="M104-156L92 20H50z" fill="${shade}" opacity=".35"/>`

const tick =
  '<path d="M-24 2L-6 20L28-18" fill="none" stroke="#fff" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"/>'
const cross = '<path d="M-18-18L18 18M18-18L-18 18" stroke="#fff" stroke-width="14" stroke-linecap="round"/>'
/**
 * The mark must be drawn around the origin. At -66 the seal sits near the middle of the bag, which
 * runs from -156 to 20.
 */
const seal = (colour: string, mark: string) => place(`<circle r="46" fill="${colour}"/>${mark}`, 0, -66)

/**
 * The salmon is painted before the box, so the front hides its lower half. Its gradients travel
 * within the thing, because svg below adds no defs.
 */
function box() {
  const { defs, body } = drawings.salmon(randomFrom('box'))
  return `<defs>${defs}</defs>${place(body, 0, -150, 0, 0.5)}<path d="M-150-118H150L136 20H-136z" fill="#fff"/><path d="M-150-118H150L147-88H-147z" fill="#d11243"/><path d="M-60-46H60" stroke="#b9e6fe" stroke-width="20" stroke-linecap="round"/>`
}

/**
 * The left edge at 118 clears the bag's 104, and both end at 20, so they stand side by side on one
 * level.
 */
const door = `<rect x="118" y="-250" width="132" height="270" rx="8" fill="#7a4b2b"/><rect x="136" y="-230" width="96" height="104" rx="6" fill="#96623c"/><circle cx="138" cy="-96" r="7" fill="#f7c855"/>`

/** One for each stage of an order: where it happens, and what moves there. */
const scenes = {
  placed: { place: table, thing: () => bag('#d11243', '#8c0f31') + seal('#26955d', tick) },
  packing: { place: table, thing: box },
  onTheWay: { place: street, thing: () => scooter },
  nearby: { place: street, thing: () => scooter },
  delivered: { place: street, thing: () => door + bag('#d11243', '#8c0f31') + seal('#26955d', tick) },
  cancelled: { place: table, thing: () => bag('#c0c1c3', '#85858d') + seal('#85858d', cross) },
}

export type Scene = keyof typeof scenes

const svg = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${WIDTH}" height="${HEIGHT}">${content}</svg>`

/** A scene whole, or one of its two layers: `onTheWay`, `onTheWay-place`, `onTheWay-thing`. */
export function scene(variant: string) {
  // Without a dash the layer is undefined and both parts are drawn.
  const [name, layer] = variant.split('-')
  // Renamed because place is already the function that positions things.
  const { place: backdrop, thing } = scenes[name as Scene]
  const thingInPlace = () => place(thing(), WIDTH / 2, 342, 0, 0.94)
  return svg((layer === 'thing' ? '' : backdrop) + (layer === 'place' ? '' : thingInPlace()))
}
