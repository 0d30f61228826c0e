import { readFileSync } from 'node:fs'
import { inflateSync } from 'node:zlib'

/** For what the font lacks, such as an emoji. */
const OTHER_WIDTH = 0.9

function tablesOf(woff: Buffer) {
  const tables: Record<string, Buffer> = {}
  for (let entry = 44; entry < 44 + 20 * woff.readUInt16BE(12); entry += 20) {
    const [start, packedLength, length] = [4, 8, 12].map((field) => woff.readUInt32BE(entry + field))
    const packed = woff.subarray(start, start! + packedLength!)
    tables[woff.toString('latin1', entry, entry + 4)] = packedLength === length ? packed : inflateSync(packed)
  }
  return tables
}

/** The glyph of each character, from the font's map of format 4: ranges of characters in four columns. */
function glyphsOf(cmap: Buffer) {
  const maps = Array.from({ length: cmap.readUInt16BE(2) }, (_, at) =>
    cmap.subarray(cmap.readUInt32BE(8 + 8 * at)),
  )
  const map = maps.find((one) => one.readUInt16BE(0) === 4)!
  const column = map.readUInt16BE(6)
  const glyphs = new Map<string, number>()
  for (let row = 0; row < column; row += 2) {
    const last = map.readUInt16BE(14 + row)
    const [first, delta, offset] = [1, 2, 3].map((at) => map.readUInt16BE(16 + at * column + row))
    for (let code = first!; code <= last && code < 0xffff; code++) {
      const base = offset ? map.readUInt16BE(16 + 3 * column + row + offset + 2 * (code - first!)) : code
      glyphs.set(String.fromCharCode(code), (base + delta!) & 0xffff)
    }
  }
  return glyphs
}

function readWidths(face: string) {
  const file = require.resolve(`lato-font/fonts/lato-${face}/lato-${face}.woff`)
  const { cmap, head, hhea, hmtx } = tablesOf(readFileSync(file))
  const lastMetric = hhea!.readUInt16BE(34) - 1
  const widthOf = (glyph: number) =>
    hmtx!.readUInt16BE(4 * Math.min(glyph, lastMetric)) / head!.readUInt16BE(18)
  return new Map(Array.from(glyphsOf(cmap!), ([character, glyph]) => [character, widthOf(glyph)]))
}

const faces: Record<string, Map<string, number>> = {}

/** How wide a character is at a font size of 1, without kerning. */
export function characterWidth(character: string, family = '') {
  const face = /medium|bold|black/.exec(family.toLowerCase())?.[0] ?? 'normal'
  return (faces[face] ??= readWidths(face)).get(character) ?? OTHER_WIDTH
}
