import { RowsInView } from './RowsInView'
import type { TrackedRow } from './TrackedRow'

/**
 * What a list knows about the rows in view. Lists stand in rows of other lists: a row is seen while it and
 * every row around it are in view. All of it lives outside what draws the list.
 */
export class TrackedList {
  /** 1 for a list that stands in no other, 2 for one in a row of that list, and so on. */
  readonly level: number
  private readonly rows = new Map<string, TrackedRow>()
  private readonly inView: RowsInView

  constructor(
    readonly enclosingRow: TrackedRow | undefined,
    minimumViewTime: number,
  ) {
    this.level = enclosingRow ? enclosingRow.list.level + 1 : 1
    this.inView = new RowsInView(minimumViewTime, (key) => {
      if (this.isInView) this.rows.get(key)?.tellSeen(this.level)
    })
  }

  private get isInView(): boolean {
    if (!this.enclosingRow) return true
    const { list, key } = this.enclosingRow
    return list.inView.keys.has(key) && list.isInView
  }

  hold(row: TrackedRow) {
    this.rows.set(row.key, row)
    return () => {
      if (this.rows.get(row.key) === row) this.rows.delete(row.key)
    }
  }

  /** Takes the rows that show at this moment. */
  show(keys: string[]) {
    this.inView.show(keys)
  }

  tellSeen(level: number) {
    for (const key of this.inView.keys) this.rows.get(key)?.tellSeen(level)
  }
}
