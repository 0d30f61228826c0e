import type { Position } from './TrackedRow'

type Layout = { horizontal?: boolean | null; numColumns?: number }

/** Where a row stands in its list: along one axis, or by column and row in a grid. */
export function getPosition(index: number, { horizontal, numColumns = 1 }: Layout): Position {
  const isGrid = numColumns > 1
  const across = isGrid ? index % numColumns : null
  const along = isGrid ? Math.floor(index / numColumns) : index
  return horizontal
    ? { horizontalPosition: along, verticalPosition: across }
    : { horizontalPosition: across, verticalPosition: along }
}
