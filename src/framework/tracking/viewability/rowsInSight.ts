import { viewabilityConfig } from './viewabilityConfig'

export type Extent = { top: number; height: number }
export type StackedRow = Extent & { key: string }

/** What of the rows can be seen: all between two edges of a window that may be higher. */
export type Opening = { from: number; to: number; windowHeight: number }

/** The place of the first row that shows whole, or fills a good part of the window. */
export function leadingRow(rows: Extent[], { from, to, windowHeight }: Opening) {
  'worklet'
  return rows.findIndex((row) => {
    if (row.height === 0) return false
    const shown = Math.min(row.top + row.height, to) - Math.max(row.top, from)
    return shown >= Math.min(row.height, 0.35 * windowHeight)
  })
}

/** The places of the rows that show a share of themselves. One that is higher than the window has to fill it as much. */
export function rowsInSight(
  rows: Extent[],
  { from, to, windowHeight }: Opening,
  percent = viewabilityConfig.itemVisiblePercentThreshold,
) {
  'worklet'
  const places: number[] = []
  rows.forEach((row, place) => {
    if (row.height === 0) return
    const shown = Math.min(row.top + row.height, to) - Math.max(row.top, from)
    if (shown > 0 && shown >= (percent / 100) * Math.min(row.height, windowHeight)) places.push(place)
  })
  return places
}

/** The same by their keys: other rows may have come into those places. */
export function keysInSight(rows: StackedRow[], opening: Opening, percent?: number) {
  'worklet'
  return rowsInSight(rows, opening, percent).map((place) => rows[place]!.key)
}
