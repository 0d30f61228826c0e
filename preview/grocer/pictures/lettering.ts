const widths: [letters: RegExp, width: number][] = [
  [/[ijl .,’]/, 0.25],
  [/[frtsI]/, 0.39],
  [/[mwMW]/, 0.85],
  [/[A-Z&]/, 0.68],
]
const widthOf = (letter: string) => widths.find(([letters]) => letters.test(letter))?.[1] ?? 0.55

type Look = { x: number; y: number; size: number; colour: string; isCentred?: boolean }

/** Words keep their length, since a picture can't use the page's font and the one in its place may be wider. */
export function lettering(words: string, { x, y, size, colour, isCentred }: Look) {
  const length = [...words].reduce((sum, letter) => sum + widthOf(letter), 0) * size
  const start = isCentred ? x - length / 2 : x
  return `<text x="${start}" y="${y}" textLength="${length}" lengthAdjust="spacingAndGlyphs" fill="${colour}" font-family="Lato, Roboto, Helvetica, sans-serif" font-size="${size}" font-weight="800">${words.replace('&', '&amp;')}</text>`
}
