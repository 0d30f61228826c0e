/*
 * Draws small icons, tags and marks as finished SVG strings when the module loads, so looking one
 * up by its key is enough. sign wraps the content, line adds thin strokes and text adds centred
 * words, while filled shapes are written out in place. They use flat colours without gradient ids,
 * so several can stand in one page without clashing.
 */
import { lettering } from './lettering'

/**
 * Content uses the small grid, and the stated size is twice that: a 24 by 24 sign asks for 48 by
 * 48.
 */
const sign = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * 2}" height="${height * 2}">${content}</svg>`

/**
 * The stroke is 2 wide in grid units whatever the sign's size, so a line needs 1 of room at the
 * edge. The round ends also matter for the dot in info: its path has no length, and they are what
 * makes it visible.
 */
const line = (path: string, colour: string) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`

/**
 * x is the middle of the words and y their baseline, so words beside an icon need an x right of
 * the sign's centre, such as 57 in the 96 wide expressTag. Length is estimated from the letters:
 * those in membership add up to 3.66, which at size 15 makes 54.9, so they start at 3.05 and fit
 * the width of 61. A longer text needs the same sum.
 */
const text = (x: number, y: number, size: number, colour: string, words: string) =>
  lettering(words, { x, y, size, colour, isCentred: true })

/**
 * Shared by the lock, badge, chevron and membership signs, so a change here reaches the four of
 * them.
 */
const gold = '#e2a663'

/** Small pictures that services send along: icons, tags and the membership's marks. */
export const signs = {
  express: sign(
    24,
    16,
    line('M2 5h6M1 9h5M3 13h4', '#f7c855') + '<path d="M15 1L9 9h4l-2 6 8-9h-5l2-5z" fill="#ffaa01"/>',
  ),
  clock: sign(
    16,
    16,
    `<circle cx="8" cy="8" r="6.5" fill="#fff" stroke="#62666a" stroke-width="1.6"/>${line('M8 4.5V8l2.5 1.5', '#62666a')}`,
  ),
  coupon: sign(
    20,
    20,
    `<path d="M3 5h14v3a2 2 0 000 4v3H3v-3a2 2 0 000-4z" fill="#fff" stroke="#d11243" stroke-width="1.4"/>${line('M8 12l4-4', '#d11243')}`,
  ),
  ribbon: sign(86, 22, '<path d="M0 0h86l-8 22H8z" fill="#f6e2aa"/>'),
  gift: sign(
    40,
    40,
    `<rect x="6" y="16" width="28" height="19" rx="3" fill="#d11243"/><rect x="4" y="11" width="32" height="8" rx="2" fill="#f5576e"/><path d="M18 11h4v24h-4z" fill="#f7c855"/>${line('M20 11c-8-2-10-8-5-8 3 0 5 5 5 8 0-3 2-8 5-8 5 0 3 6-5 8', '#f7c855')}`,
  ),
  leaf: sign(
    24,
    24,
    '<path d="M4 14C4 7 11 4 20 4c0 9-3 16-10 16-4 0-6-3-6-6z" fill="#7bbf8e"/>' +
      line('M4 21l9-9', '#26955d'),
  ),
  knife: sign(24, 24, '<path d="M3 16L16 3c3 4 2 9-3 13z" fill="#c0c8d0"/>' + line('M7 15l-4 5', '#62666a')),
  cold: sign(24, 24, line('M12 3v18M4 7.5l16 9M20 7.5l-16 9M9 4l3 3 3-3M9 20l3-3 3 3', '#4290eb')),
  lock: sign(
    16,
    16,
    `<rect x="3" y="7" width="10" height="7" rx="2" fill="${gold}"/>${line('M5 7V5a3 3 0 016 0v2', gold)}`,
  ),
  info: sign(
    16,
    16,
    `<circle cx="8" cy="8" r="6.2" fill="none" stroke="#808387" stroke-width="1.4"/>${line('M8 7.5V11M8 5V5', '#808387')}`,
  ),
  slotChange: sign(16, 16, line('M3 6h9M9 3l3 3M13 10H4M7 13l-3-3', '#d11243')),
  wallet: sign(
    24,
    24,
    `<rect x="3" y="6" width="18" height="13" rx="3" fill="#d11243"/><path d="M15 11h6v4h-6a2 2 0 010-4z" fill="#f6e2aa"/>`,
  ),
  badge: sign(18, 16, `<path d="M1 13L3 4l4 4 2-6 2 6 4-4 2 9z" fill="${gold}"/>`),
  chevron: sign(10, 16, line('M3 3l5 5-5 5', gold)),
  membership: sign(61, 24, text(30.5, 18, 15, gold, 'Orvanta')),
  topCatch: sign(
    84,
    22,
    `<path d="M8 0h76v22H8q-8 0-8-11T8 0z" fill="#630130"/>${text(44, 15, 11, '#f7dba3', 'Top catch')}`,
  ),
  bestseller: sign(
    92,
    20,
    `<path d="M0 0h86l6 10-6 10H0z" fill="#d11243"/>${text(44, 14, 11, '#fff', 'Bestseller')}`,
  ),
  expressTag: sign(
    96,
    24,
    `<rect width="96" height="24" rx="12" fill="#fff5dc"/><path d="M17 4l-7 9h5l-2 7 9-10h-6l2-6z" fill="#ffaa01"/>${text(57, 16, 11, '#af4604', 'EXPRESS')}`,
  ),
  ticket: sign(
    36,
    36,
    `<circle cx="18" cy="18" r="17" fill="#fff5dc"/><circle cx="18" cy="19" r="9" fill="none" stroke="#af4604" stroke-width="2.4"/>${line('M18 14v5l3 2M15 6h6', '#af4604')}`,
  ),
  courier: sign(
    36,
    36,
    '<rect width="36" height="36" rx="18" fill="#c5efcc"/><path d="M5 36a13 12 0 0126 0z" fill="#26955d"/><circle cx="18" cy="17" r="8" fill="#c98a5e"/><path d="M9 16a9 9 0 0118 0z" fill="#d11243"/>',
  ),
  smile: sign(
    62,
    60,
    `<circle cx="31" cy="30" r="24" fill="#f7c855"/><circle cx="23" cy="25" r="3" fill="#2b2b2e"/><circle cx="39" cy="25" r="3" fill="#2b2b2e"/>${line('M20 35q11 12 22 0', '#2b2b2e')}`,
  ),
  milestone: sign(
    328,
    96,
    `<rect x="2" y="6" width="324" height="84" rx="16" fill="#630130"/><circle cx="48" cy="48" r="24" fill="#f6e2aa"/>${text(48, 56, 22, '#630130', '2')}<g fill="#f6e2aa">${text(196, 44, 17, '#f6e2aa', 'Two more orders to go')}${text(196, 66, 12, '#f6e2aa', 'and ₹150 are yours')}</g>`,
  ),
} as const

/**
 * Follows the keys of signs, which are also the variants in a sign's address, so renaming a key
 * changes that address.
 */
export type Sign = keyof typeof signs
