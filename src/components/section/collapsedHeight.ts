/** What shows of a collapsed section, beside its header. */
export type Preview = { count: number; soldOutCount: number }

/** A collapsed section shows its first row, and as much of the next as there is something to buy in it. */
export function collapsedHeight(rowHeight: number, preview?: Preview) {
  'worklet'
  if (!preview || preview.count === 0) return 0
  const { count, soldOutCount } = preview
  if (count === 1) return rowHeight + 32
  if (count - soldOutCount === 1) return rowHeight + 75
  return count === soldOutCount ? rowHeight / 1.09 : rowHeight + rowHeight / 1.09
}
