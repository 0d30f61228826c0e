import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { MarkupText } from './MarkupText'

const wordsIn = (node: any): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(wordsIn).join('')
const look = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)

test.each([
  ['plain', 'plain'],
  ['Save <b>₹20</b> &amp; more', 'Save ₹20 & more'],
  ['&#8377;5 &#x20B9;6 &unknown; &nbsp;', '₹5 ₹6 &unknown; \u00a0'],
  ['one<br/>two<BR>three', 'one\ntwo\nthree'],
  ['<p>one</p>\n <p>two<br></p><div>three</div>', 'one\ntwo\nthree'],
  ['under  the\n <i> same </i> roof', 'under the same roof'],
  ['open <b>to <i>the</b> end</i> and </u> on', 'open to the end and on'],
  ['<!-- not this --><style>b { color: red }</style><x-y z="a > b">this</x-y>', 'this'],
  ['1 < 2 and <3', '1 < 2 and <3'],
  ['', ''],
  [null as never, ''],
  [250 as never, '250'],
])('%j reads %j', (markup, text) => {
  render(<MarkupText markup={markup} />)
  expect(wordsIn(screen.toJSON())).toBe(text)
})

test("an element takes its place's look, and what the service says over it", () => {
  const looks = { font: { style: { color: '#ffffff', fontSize: 12, fontWeight: '700' as const } } }
  render(
    <MarkupText
      markup={`<font>plain</font><font color=#0a0 size="20" weight='heavy'>said</font><font style="color: red; font-size:9px">styled</font>`}
      looks={looks}
    />,
  )
  expect(look('plain')).toEqual({ color: '#ffffff', fontSize: 12, fontWeight: '700' })
  expect(look('said')).toEqual({ color: '#0a0', fontSize: 20, fontWeight: '700' })
  expect(look('styled')).toEqual({ color: 'red', fontSize: 9, fontWeight: '700' })
})

test('a place may keep a look that no attribute changes', () => {
  const span = { style: { color: 'maroon' }, attributes: ['size'] as const }
  render(<MarkupText markup='<span color="red" size="9">kept</span>' looks={{ span }} />)
  expect(look('kept')).toEqual({ color: 'maroon', fontSize: 9 })
})
