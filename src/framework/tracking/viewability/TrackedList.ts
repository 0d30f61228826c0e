import type { TrackedRow } from './TrackedRow'

/**
 * What a list knows about the rows in view. Lists stand in rows of other lists: a row is seen while it and
 * every row around it are in view. All of it lives outside what draws the list.
 */
export class TrackedList {
  /** 1 for a list that stands in no other, 2 for one in a row of that list, and so on. */
  readonly level: number
  private readonly rows = new Map<string, TrackedRow>()
  private keysInView: string[] = []

  constructor(readonly enclosingRow?: TrackedRow) {
    this.level = enclosingRow ? enclosingRow.list.level + 1 : 1
  }

  private get isInView(): boolean {
    if (!this.enclosingRow) return true
    const { list, key } = this.enclosingRow
    return list.keysInView.includes(key) && list.isInView
  }

  hold(row: TrackedRow) {
    this.rows.set(row.key, row)
    return () => {
      if (this.rows.get(row.key) === row) this.rows.delete(row.key)
    }
  }

  reportKeysInView(keys: string[]) {
    const newKeys = keys.filter((key) => !this.keysInView.includes(key))
    this.keysInView = keys
    if (this.isInView) this.tellSeen(this.level, newKeys)
  }

  tellSeen(level: number, keys = this.keysInView) {
    for (const key of keys) this.rows.get(key)?.tellSeen(level)
  }
}
