import { arrangeEntries, gridPosition, type ProductEntry } from './entries'
import type { GroupCard, GroupCardConfig, WidgetConfig } from './records'

const products = (names: string) =>
  [...names].map((name): ProductEntry => ({ kind: 'product', item: { merchandiseName: name }, context: '' }))

const widget = (widgetPosition: number, deepLink: string, isWidgetEnabled = true): WidgetConfig => ({
  widgetPosition,
  deepLink,
  isWidgetEnabled,
  media: { mediaType: 'image', mediaUrl: 'poster.png' },
})

const card = (id: number, deepLinkUrl = 'link'): GroupCard => ({
  id,
  deepLinkUrl,
  mediaType: 'image',
  mediaUrl: 'card.png',
})

const group = (position: number, cards = [card(1)]): GroupCardConfig => ({
  position,
  widgetEnabled: true,
  cards,
})

/** The grid as it reads: a letter or a number for each cell, "=" for the group, "." for a cell that stays empty. */
function grid(names: string, widgets: WidgetConfig[], groupCard?: GroupCardConfig) {
  const cells: string[] = []
  for (const entry of arrangeEntries(products(names), widgets, groupCard)) {
    while (cells.length < entry.index) cells.push('.')
    cells.push(
      entry.kind === 'product'
        ? entry.item.merchandiseName!
        : entry.kind === 'widget'
          ? entry.deepLink!
          : '=',
    )
  }
  return cells.join('')
}

test.each<[string, string, WidgetConfig[], string]>([
  ['stands at its place', 'ABCD', [widget(1, '1')], 'A1BCD'],
  ['counts those before it', 'ABCD', [widget(3, '3'), widget(0, '0')], '0AB3CD'],
  ['gives way to the first at the same place', 'ABCD', [widget(2, '1'), widget(2, '2')], 'AB1CD'],
  ['also gives way to one that is switched off', 'ABCD', [widget(2, '1', false), widget(2, '2')], 'ABCD'],
  [
    'closes the list where its place lies behind the end',
    'ABCD',
    [widget(9, '9'), widget(40, '0')],
    'ABCD90',
  ],
  ['has no place before the first', 'ABCD', [widget(-1, '1')], 'ABCD'],
  ['stands in no empty list', '', [widget(0, '0')], ''],
])('a widget %s', (_, names, widgets, expected) => {
  expect(grid(names, widgets)).toBe(expected)
})

test.each<[string, string, WidgetConfig[], GroupCardConfig, string]>([
  ['at an even place', 'ABCDE', [], group(2), 'AB=.CDE'],
  ['at an odd place', 'ABCDE', [], group(3), 'AB.=CDE'],
  ['behind an odd end', 'ABCDE', [], group(9), 'ABCDE.='],
  ['behind an even end', 'ABCD', [], group(9), 'ABCD='],
  ['among widgets', 'ABCDE', [widget(0, '0')], group(2), '0A=.BCDE'],
  ['where no widget wants to be, shown or not', 'ABCDE', [widget(2, '2', false)], group(2), 'ABCDE'],
  ['only with a card to show', 'ABCDE', [], group(2, [card(1, ' '), card(2.5)]), 'ABCDE'],
])('a group has a row for itself %s', (_, names, widgets, groupCard, expected) => {
  expect(grid(names, widgets, groupCard)).toBe(expected)
})

test('a group shows the cards that lead somewhere, by their ids', () => {
  const [entry] = arrangeEntries(products('A'), [], group(0, [card(3), card(2, ''), card(1)]))
  expect(entry).toMatchObject({ kind: 'group', cards: [{ id: 1 }, { id: 3 }] })
})

test('two cells make a row', () => {
  expect([0, 1, 6].map(gridPosition)).toEqual([
    { primaryIndex: 1, secondaryIndex: 1 },
    { primaryIndex: 1, secondaryIndex: 2 },
    { primaryIndex: 4, secondaryIndex: 1 },
  ])
})
