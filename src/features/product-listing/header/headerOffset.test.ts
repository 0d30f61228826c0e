import { headerOffsetAt, start, type Turn } from './headerOffset'

const height = 200

/** Scrolls through the positions and gives the offset at each. */
function scroll(positions: number[], turn: Turn, offset = turn.offset) {
  return positions.map((position) => (offset = headerOffsetAt(position, offset, turn, height)))
}

test.each<[string, number[], Turn, number[]]>([
  ['slides away as far as the list moves, and no further', [50, 120, 250], start, [50, 120, 200]],
  ['comes back from where the scrolling turned', [180, 60, 0], turned(250, 200), [130, 10, 0]],
  ['stays shown after one step past its whole height', [300, 320], start, [0, 0]],
  ['shows whole when the list is pulled past its top', [-30, 20], turned(90, 40), [0, 0]],
  ['shows whole when the list jumps back to its top', [300, 0], scrolledFrom(100), [200, 0]],
  ['counts a turn above the top from the top', [20], { ...start, position: -30 }, [20]],
])('the masthead %s', (_, positions, turn, offsets) => {
  expect(scroll(positions, turn)).toEqual(offsets)
})

function scrolledFrom(position: number): Turn {
  return { position, offset: 100, direction: 'up' }
}

function turned(position: number, offset: number): Turn {
  return { position, offset, direction: 'down' }
}
