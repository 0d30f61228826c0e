import type { TrackedList } from './TrackedList'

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
