import { nativeChildren } from './flatten'
import type { Point, View } from './view'

/** Before it there may be a control for refreshing. */
const contentOf = (scroller: View) => scroller.children.at(-1)

/** How far it can be scrolled. */
export function roomOf(scroller: View): Point {
  const { width, height } = (contentOf(scroller) ?? scroller).frame
  return { x: Math.max(0, width - scroller.frame.width), y: Math.max(0, height - scroller.frame.height) }
}

export function createScrolling(emit: (view: View, event: string, body: object) => void) {
  function scrollTo(scroller: View, wanted: Point) {
    const room = roomOf(scroller)
    const x = Math.max(0, Math.min(wanted.x, room.x))
    const y = Math.max(0, Math.min(wanted.y, room.y))
    if (x === scroller.scrolled.x && y === scroller.scrolled.y) return
    scroller.scrolled = { x, y }
    tell(scroller, 'Scroll')
  }

  function tell(scroller: View, event: string) {
    const sizeOf = ({ frame: { width, height } }: View) => ({ width, height })
    emit(scroller, event, {
      contentOffset: scroller.scrolled,
      contentSize: sizeOf(contentOf(scroller) ?? scroller),
      contentInset: { top: 0, right: 0, bottom: 0, left: 0 },
      layoutMeasurement: sizeOf(scroller),
      velocity: { x: 0, y: 0 },
      zoomScale: 1,
    })
  }

  /** The platforms hold on to the first child in their own order that isn't scrolled away, and `zIndex` changes that order. */
  function anchorOf(scroller: View, axis: keyof Point) {
    const keeping = scroller.props.maintainVisibleContentPosition
    const content = contentOf(scroller)
    if (!keeping || !content) return
    const length = axis === 'x' ? 'width' : 'height'
    return nativeChildren(content)
      .slice(keeping.minIndexForVisible)
      .find((child) => child[axis] + child.view.frame[length] > scroller.scrolled[axis])?.view
  }

  return {
    scrollTo,
    tell,
    /** Call it before a change, and its result after: the view follows its anchor, and stays within its content. */
    hold(scroller: View) {
      const axis = roomOf(scroller).x > 0 ? 'x' : 'y'
      const anchor = anchorOf(scroller, axis)
      const before = anchor?.frame[axis] ?? 0
      return () => {
        const { scrolled } = scroller
        const moved = (anchor?.frame[axis] ?? 0) - before
        scrollTo(scroller, { ...scrolled, [axis]: scrolled[axis] + moved })
      }
    },
  }
}
