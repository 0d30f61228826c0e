import { viewabilityConfig } from './viewabilityConfig'

export type Extent = { top: number; height: number }

const SHARE = viewabilityConfig.itemVisiblePercentThreshold / 100

/** The places of the rows that show enough of themselves. One that is higher than the window has to fill it as much. */
export function rowsInSight(rows: (Extent | undefined)[], offset: number, windowHeight: number) {
  'worklet'
  const places: number[] = []
  rows.forEach((row, place) => {
    if (!row || row.height === 0) return
    const shown = Math.min(row.top + row.height, offset + windowHeight) - Math.max(row.top, offset)
    if (shown > 0 && shown >= SHARE * Math.min(row.height, windowHeight)) places.push(place)
  })
  return places
}
