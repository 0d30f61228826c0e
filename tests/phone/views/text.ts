import { characterWidth } from './font'
import type { Props, View } from './view'

type Letter = { character: string; width: number; height: number }

const DEFAULT_SIZE = 14
/** Yoga rounds a text's width to pixels, which must not break its line. */
const ROUNDING = 0.4

export const lineHeightOf = ({ lineHeight, fontSize = DEFAULT_SIZE }: Props): number =>
  lineHeight ?? fontSize * 1.2

function lettersOf({ kind, props, children }: View, style: Props): Letter[] {
  if (kind === 'RCTRawText') {
    const { fontFamily, fontSize = DEFAULT_SIZE, letterSpacing = 0, textTransform } = style
    const text: string = textTransform === 'uppercase' ? props.text.toUpperCase() : props.text
    return Array.from(text, (character) => ({
      character,
      width: characterWidth(character, fontFamily) * fontSize + letterSpacing,
      height: lineHeightOf(style),
    }))
  }
  if (kind.endsWith('Text')) return children.flatMap((child) => lettersOf(child, { ...style, ...props }))
  return [{ character: '\ufffc', width: Number(props.width) || 0, height: Number(props.height) || 0 }]
}

const widthOf = (letters: Letter[]) => letters.reduce((sum, { width }) => sum + width, 0)

/** How many of the letters go into the first line: whole words, unless the first one alone is too long. */
function firstLineLength(letters: Letter[], room: number) {
  let width = 0
  let lastBreak = 0
  for (const [at, letter] of letters.entries()) {
    if (letter.character === '\n') return at + 1
    width += letter.width
    if (width > room && letter.character !== ' ') return lastBreak || Math.max(at, 1)
    if (' -'.includes(letter.character)) lastBreak = at + 1
  }
  return letters.length
}

/** The size of a text that has so much room for its lines. One that has to wrap takes all of it. */
export function measureText(view: View, room: number) {
  const letters = lettersOf(view, {})
  const size = { width: 0, height: letters.length > 0 ? 0 : lineHeightOf(view.props) }
  for (let lines = 0; letters.length > 0 && lines < (view.props.numberOfLines || Infinity); lines++) {
    const line = letters.splice(0, firstLineLength(letters, room + ROUNDING))
    const isWrapped = letters.length > 0 && line.at(-1)!.character !== '\n'
    size.width = Math.max(size.width, isWrapped ? room : widthOf(line))
    size.height += Math.max(...line.map(({ height }) => height))
  }
  return size
}
