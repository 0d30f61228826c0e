import type { GroupCard, GroupCardConfig, RMItem, WidgetConfig, WidgetMedia } from './records'

export type ProductEntry = { kind: 'product'; item: RMItem; context: string }
export type WidgetEntry = { kind: 'widget'; deepLink?: string; media: WidgetMedia }
export type GroupEntry = { kind: 'group'; cards: GroupCard[] } & Omit<GroupCardConfig, 'cards'>

type Content = ProductEntry | WidgetEntry | GroupEntry

/** One cell of the list. `index` is its place in the grid, which counts the cells that stay empty. */
export type RMEntry<Kind extends Content = Content> = Kind & { index: number; key: string }

type Cell = Content | { kind: 'empty' }

const empty: Cell = { kind: 'empty' }

const isDrawable = ({ mediaType = '', mediaUrl }: WidgetMedia = {}) =>
  ['image', 'lottie'].includes(mediaType) && Boolean(mediaUrl?.trim())

const isShown = (card: GroupCard) =>
  isDrawable(card) && Boolean(card.deepLinkUrl?.trim()) && Number.isInteger(card.id)

/** Puts each widget at its place; of several that ask for the same one, the first. */
function withWidgets(products: Cell[], widgets: WidgetConfig[]) {
  const cells = [...products]
  const filled = new Set<number>()
  const byPlace = [...widgets].sort((one, other) => one.widgetPosition - other.widgetPosition)

  for (const [rank, { widgetPosition, isWidgetEnabled, media, deepLink }] of byPlace.entries()) {
    const isFirstThere = byPlace[rank - 1]?.widgetPosition !== widgetPosition
    if (!isFirstThere || isWidgetEnabled !== true || !isDrawable(media) || !(widgetPosition >= 0)) continue
    let place = Math.min(widgetPosition, cells.length)
    while (filled.has(place)) place++
    cells.splice(place, 0, { kind: 'widget', deepLink, media: media! })
    filled.add(place)
  }
  return cells
}

/** The group has a row for itself: an empty cell keeps those behind it in pairs. */
function withGroup(cells: Cell[], group: GroupEntry, position: number, productCount: number): Cell[] {
  if (position >= productCount) return [...cells, ...(cells.length % 2 ? [empty] : []), group]
  const row = position - (position % 2)
  const pair = position % 2 ? [empty, group] : [group, empty]
  return [...cells.slice(0, row), ...pair, ...cells.slice(row)]
}

const keyOf = (cell: Content, index: number) =>
  cell.kind === 'product' ? `${cell.item.rmDetails?.productId}-${index}` : `${cell.kind}-${index}`

/** The products with what merchandising puts among them. */
export function arrangeEntries(
  products: ProductEntry[],
  widgets: WidgetConfig[],
  { position = -1, widgetEnabled, cards = [], ...group }: GroupCardConfig = {},
): RMEntry[] {
  if (products.length === 0) return []
  const shownCards = cards.filter(isShown).sort((one, other) => one.id - other.id)
  const isTaken = widgets.some(({ widgetPosition }) => widgetPosition === position)
  const hasGroup = widgetEnabled === true && position >= 0 && shownCards.length > 0 && !isTaken

  const placed = withWidgets(products, widgets)
  const cells = hasGroup
    ? withGroup(placed, { kind: 'group', cards: shownCards, ...group }, position, products.length)
    : placed
  return cells.flatMap((cell, index) =>
    cell.kind === 'empty' ? [] : { ...cell, index, key: keyOf(cell, index) },
  )
}

/** Where an entry stands, as its events tell: two to a row, both counted from 1. */
export const gridPosition = (index: number) => ({
  primaryIndex: Math.floor(index / 2) + 1,
  secondaryIndex: (index % 2) + 1,
})
