/** "up" while the list moves towards its end. */
type ScrollDirection = 'up' | 'down'

/** Where the scrolling last turned: the list's position, and how far the masthead had slid up. */
export type Turn = { position: number; offset: number; direction: ScrollDirection }

export const start: Turn = { position: 0, offset: 0, direction: 'up' }

/** How far the masthead has slid up once the list stands at `position`, from where it is now. */
export function headerOffsetAt(position: number, now: number, turn: Turn, mastheadHeight: number) {
  'worklet'
  if (position <= 0) return 0
  const distance = Math.abs(Math.max(turn.position, 0) - position)
  const isHiding = turn.direction === 'up'
  const offset = turn.offset + (isHiding ? distance : -distance)
  if (offset >= 0 && offset <= mastheadHeight) return offset
  return isHiding && now !== 0 ? mastheadHeight : 0
}
