import { isModal, type Point, shownChildren, type View } from './view'

/** A view of the platform's own tree, at its place in its parent there. */
export type NativeView = Point & { view: View; holdsChildren: boolean }

const keepingChildren = [
  'accessible',
  'accessibilityElementsHidden',
  'accessibilityViewIsModal',
  'elevation',
  'nativeID',
  'onStartShouldSetResponder',
  'onResponderGrant',
  'onTouchStart',
  'removeClippedSubviews',
  'shadowColor',
]

const holdsChildren = ({ kind, props }: View) =>
  kind !== 'RCTView' ||
  props.collapsable === false ||
  props.zIndex != null ||
  (props.opacity ?? 1) !== 1 ||
  (props.overflow ?? 'visible') !== 'visible' ||
  (props.importantForAccessibility ?? 'auto') !== 'auto' ||
  ['none', 'box-only'].includes(props.pointerEvents) ||
  props.transform?.length > 0 ||
  props.filter?.length > 0 ||
  keepingChildren.some((name) => props[name])

const isDrawn = ({ props }: View) =>
  props.backgroundColor ||
  props.testID ||
  props.focusable ||
  props.boxShadow?.length > 0 ||
  Object.keys(props).some((name) => /^border\w*Width$/.test(name))

function flatten(parent: View, from: Point): NativeView[] {
  return shownChildren(parent).flatMap((view) => {
    if (isModal(view)) return []
    const place = { x: from.x + view.frame.x, y: from.y + view.frame.y }
    if (holdsChildren(view) || parent.props.collapsableChildren === false)
      return [{ view, ...place, holdsChildren: true }]
    return [...(isDrawn(view) ? [{ view, ...place, holdsChildren: false }] : []), ...flatten(view, place)]
  })
}

/**
 * A view's children on a phone, from back to front. A plain view hands its own children up to its parent, where their
 * `zIndex` competes with that of strangers.
 */
export const nativeChildren = (view: View) =>
  flatten(view, { x: 0, y: 0 }).sort((a, b) => (a.view.props.zIndex ?? 0) - (b.view.props.zIndex ?? 0))
