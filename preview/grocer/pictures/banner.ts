import type { Category } from '../catalogue/categories'
import type { Department } from '../catalogue/types'
import { place, randomFrom } from './brush'
import { drawings } from './drawings'
import { lettering } from './lettering'

/** A department's banner: its first shelf's food beside the two lines that praise it. */
export function banner({ name, tint, shelves, banner: lines }: Department) {
  const { defs, body } = drawings[shelves[0]!.drawing](randomFrom(name))
  const words = lines
    .map((line, index) => lettering(line, { x: 64, y: 208 + index * 76, size: 64, colour: '#fff' }))
    .join('')
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1120 490" width="1120" height="490"><defs><linearGradient id="cloth" x2="1" y2="1"><stop stop-color="#8c0f31"/><stop offset="1" stop-color="#d11243"/></linearGradient>${defs}</defs><rect width="1120" height="490" fill="url(#cloth)"/><circle cx="880" cy="250" r="330" fill="#fff" opacity=".08"/><circle cx="870" cy="250" r="245" fill="${tint}"/>${place(body, 870, 250, -4, 1.02)}${words}${lettering(name, { x: 66, y: 352, size: 32, colour: '#f7dba3' })}</svg>`
}

/** Taller than a banner, for the pages that show several to swipe through. */
export function promotion({ name, tint, shelves, banner: lines }: Department) {
  const { defs, body } = drawings[shelves[0]!.drawing](randomFrom(`${name} promotion`))
  const words = lines
    .map((line, index) => lettering(line, { x: 72, y: 132 + index * 84, size: 72, colour: '#fff' }))
    .join('')
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1000 800" width="1000" height="800"><defs><linearGradient id="cloth" x2=".4" y2="1"><stop stop-color="#8c0f31"/><stop offset="1" stop-color="#d11243"/></linearGradient>${defs}</defs><rect width="1000" height="800" fill="url(#cloth)"/><circle cx="560" cy="560" r="400" fill="#fff" opacity=".08"/><circle cx="560" cy="560" r="290" fill="${tint}"/>${place(body, 560, 560, -4, 1.4)}${words}</svg>`
}

/** A tall card that leads to a category. What matters stands in the middle, for frames that cut off its sides. */
export function signpost({ name, shelf, department }: Category) {
  const { defs, body } = drawings[shelf.drawing](randomFrom(`${name} signpost`))
  const words = name
    .split(/ & |, /)
    .map((line, index) =>
      lettering(line, { x: 240, y: 150 + index * 46, size: 38, colour: '#630130', isCentred: true }),
    )
    .join('')
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 480 720" width="480" height="720"><defs>${defs}</defs><rect width="480" height="720" fill="${department.tint}"/><circle cx="240" cy="440" r="250" fill="#fff" opacity=".6"/>${place(body, 240, 440, -4, 0.72)}${words}</svg>`
}
/** A light cloth in the department's colour, for words and food to stand on. */
export const cloth = ({ tint }: Department) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 720 760" width="720" height="760" preserveAspectRatio="xMidYMax slice"><defs><linearGradient id="cloth" x2="0" y2="1"><stop offset=".1" stop-color="#F7F3EF"/><stop offset="1" stop-color="${tint}"/></linearGradient></defs><rect width="720" height="760" fill="url(#cloth)"/><ellipse cx="360" cy="500" rx="290" ry="170" fill="#fff" opacity=".6"/></svg>`
