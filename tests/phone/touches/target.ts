import type { HostPlatform } from '@/core/host/types'
import { nativeChildren } from '../views/flatten'
import { isLeaf } from '../views/layout'
import { clips, type Edges, isScroller, type Point, shiftOf, touchAreaOf, type View } from '../views/view'

type TouchRules = {
  heedsPointerEvents(view: View): boolean
  /** Whether a touch beside a view is still offered to its children. */
  looksBeyond(view: View, point: Point): boolean
  isUntouchable(view: View): boolean
}

const contains = ({ left, top, right, bottom }: Edges, { x, y }: Point) =>
  x >= left && x < right && y >= top && y < bottom

const overflows = ({ reach, frame }: View) =>
  reach.left < 0 || reach.top < 0 || reach.right > frame.width || reach.bottom > frame.height

const isFadedOut = ({ props }: View) => props.opacity < 0.01

export const touchRules: Record<HostPlatform, TouchRules> = {
  android: {
    heedsPointerEvents: (view) => /^(RCTView|RNSVGSvgView)/.test(view.kind) || isScroller(view),
    looksBeyond: (view, point) => contains(view.reach, point),
    isUntouchable: () => false,
  },
  ios: { heedsPointerEvents: () => true, looksBeyond: overflows, isUntouchable: isFadedOut },
}

/** What a customer expects, and a browser does: a view takes touches wherever it is drawn. */
export const asDrawn: TouchRules = {
  heedsPointerEvents: () => true,
  looksBeyond: () => true,
  isUntouchable: isFadedOut,
}

/** The view that gets a touch at a point, which is measured from the corner of `view`. */
export function targetIn(
  view: View,
  point: Point,
  rules: TouchRules,
  holdsChildren = true,
): View | undefined {
  const pointerEvents = rules.heedsPointerEvents(view) && view.props.pointerEvents
  if (pointerEvents === 'none' || rules.isUntouchable(view)) return
  const isInside = contains(touchAreaOf(view), point)
  if (!isInside && (clips(view) || !rules.looksBeyond(view, point))) return

  if (holdsChildren && pointerEvents !== 'box-only' && !isLeaf(view)) {
    for (const child of nativeChildren(view).reverse()) {
      const shift = shiftOf(child.view)
      const x = point.x + view.scrolled.x - child.x - shift.x
      const y = point.y + view.scrolled.y - child.y - shift.y
      const target = targetIn(child.view, { x, y }, rules, child.holdsChildren)
      if (target) return target
    }
  }
  if (isInside && pointerEvents !== 'box-none') return view
}
