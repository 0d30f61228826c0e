export type MarkupNode = string | MarkupElement
export type MarkupElement = { tag: string; attributes: Record<string, string>; children: MarkupNode[] }

const PIECES =
  /<!--[^]*?-->|<(script|style)\b[^]*?<\/\1\s*>|<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^>"'])*)>|[^<]+|</gi
const ATTRIBUTES = /([\w-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/g
const ENTITIES = /&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi
const BLOCKS = /^(p|div|ul|ol|li|h\d)$/

const names = new Map(
  Object.entries({
    amp: '&',
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    nbsp: '\u00a0',
    bull: '•',
    middot: '·',
    hellip: '…',
    ndash: '–',
    mdash: '—',
    lsquo: '‘',
    rsquo: '’',
    ldquo: '“',
    rdquo: '”',
    times: '×',
  }),
)

const character = (code: number) => (code <= 0x10ffff ? String.fromCodePoint(code) : '')

const decode = (text: string) =>
  text.replace(ENTITIES, (entity, decimal, hexadecimal, name) => {
    if (name) return names.get(name) ?? entity
    return character(decimal ? Number(decimal) : parseInt(hexadecimal, 16))
  })

const attributesIn = (text: string) =>
  Object.fromEntries(
    [...text.matchAll(ATTRIBUTES)].map(([, name, ...values]) => [
      name!.toLowerCase(),
      decode(values.find((value) => value !== undefined)!),
    ]),
  )

/** Reads a service's text with markup. Blanks fold and blocks stand on lines of their own, as in a browser. */
export function parseMarkup(markup: string): MarkupNode[] {
  const root: MarkupElement = { tag: '', attributes: {}, children: [] }
  const open = [root]
  let last = '\n'
  let isBreakDue = false

  function write(text: string) {
    open.at(-1)!.children.push(isBreakDue ? `\n${text}` : text)
    isBreakDue = false
    last = text.at(-1)!
  }

  function writeWords(piece: string) {
    const folded = piece.replace(/[ \t\r\n]+/g, ' ')
    const words = isBreakDue || /[ \n]/.test(last) ? folded.replace(/^ /, '') : folded
    if (words) write(decode(words))
  }

  for (const [piece, , slash, name, attributes = ''] of markup.matchAll(PIECES)) {
    const tag = name?.toLowerCase()
    if (!tag) {
      if (!/^<./.test(piece)) writeWords(piece)
      continue
    }
    if (BLOCKS.test(tag)) isBreakDue = last !== '\n'
    if (tag === 'br') write('\n')
    else if (slash) {
      const place = open.map((element) => element.tag).lastIndexOf(tag)
      if (place > 0) open.length = place
    } else if (!attributes.endsWith('/')) {
      const element = { tag, attributes: attributesIn(attributes), children: [] }
      open.at(-1)!.children.push(element)
      open.push(element)
    }
  }
  return root.children
}
