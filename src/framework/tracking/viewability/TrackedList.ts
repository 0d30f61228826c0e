import type { TrackedRow } from './TrackedRow'

/**
 * What a list knows about the rows in view. Lists stand in rows of other lists: a row is seen while it and
 * every row around it are in view. All of it lives outside what draws the list.
 */
export class TrackedList {
  /** 1 for a list that stands in no other, 2 for one in a row of that list, and so on. */
  readonly level: number
  private readonly rows = new Map<string, TrackedRow>()
  private readonly keysInView = new Set<string>()
  private readonly arriving = new Map<string, ReturnType<typeof setTimeout>>()

  constructor(
    readonly enclosingRow: TrackedRow | undefined,
    /** How long a row must show before it is in view. */
    private readonly minimumViewTime: number,
  ) {
    this.level = enclosingRow ? enclosingRow.list.level + 1 : 1
  }

  private get isInView(): boolean {
    if (!this.enclosingRow) return true
    const { list, key } = this.enclosingRow
    return list.keysInView.has(key) && list.isInView
  }

  hold(row: TrackedRow) {
    this.rows.set(row.key, row)
    return () => {
      if (this.rows.get(row.key) === row) this.rows.delete(row.key)
    }
  }

  /** Takes the rows that show at this moment. */
  show(keys: string[]) {
    for (const key of this.keysInView) if (!keys.includes(key)) this.keysInView.delete(key)
    for (const [key, timer] of this.arriving) {
      if (keys.includes(key)) continue
      clearTimeout(timer)
      this.arriving.delete(key)
    }
    for (const key of keys) {
      if (this.keysInView.has(key) || this.arriving.has(key)) continue
      this.arriving.set(
        key,
        setTimeout(() => this.enterView(key), this.minimumViewTime),
      )
    }
  }

  private enterView(key: string) {
    this.arriving.delete(key)
    this.keysInView.add(key)
    if (this.isInView) this.rows.get(key)?.tellSeen(this.level)
  }

  tellSeen(level: number) {
    for (const key of this.keysInView) this.rows.get(key)?.tellSeen(level)
  }
}
