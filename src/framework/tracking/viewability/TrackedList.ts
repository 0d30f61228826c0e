import { createContext, use, useEffect, useState } from 'react'
import { RowsInView, viewabilityConfig } from './RowsInView'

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

export type Position = { horizontalPosition: number | null; verticalPosition: number | null }

/** Hears that its row is in view, and on which level the list stands that brought the news. */
type SeenListener = (level: number) => void

/** One row of a tracked list, for as long as it shows one and the same entry of the data. */
export class TrackedRow {
  private readonly seenListeners = new Set<SeenListener>()
  private readonly lists = new Set<TrackedList>()

  constructor(
    readonly list: TrackedList,
    readonly key: string,
    readonly position: Position,
  ) {}

  registerOnImpression(listener: SeenListener) {
    this.seenListeners.add(listener)
    return () => {
      this.seenListeners.delete(listener)
    }
  }

  registerList(list: TrackedList) {
    this.lists.add(list)
    return () => {
      this.lists.delete(list)
    }
  }

  tellSeen(level: number) {
    for (const listener of this.seenListeners) listener(level)
    for (const list of this.lists) list.tellSeen(level)
  }
}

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

/** The row of a tracked list around a component. */
export const ViewabilityContext = createContext<TrackedRow | undefined>(undefined)
export const useViewabilityContext = () => use(ViewabilityContext)

/** What a drawn list reports its rows to. None of them is in view once the list has gone. */
export function useTrackedList(
  enclosingRow: TrackedRow | undefined,
  minimumViewTime = viewabilityConfig.minimumViewTime,
) {
  const [list] = useState(() => new TrackedList(enclosingRow, minimumViewTime))
  useEffect(() => enclosingRow?.registerList(list), [enclosingRow, list])
  useEffect(() => () => list.show([]), [list])
  return list
}
