import { screen } from './engine/engine'
import type { Phone } from './phone'
import { asDrawn, touchRules } from './touches/target'
import { ownersOf } from './views/describe'
import { nativeChildren } from './views/flatten'
import {
  centreOf,
  isButton,
  isScroller,
  isText,
  isWithin,
  lineOf,
  shownIn,
  type View,
  wordsOf,
} from './views/view'

/** Says what is wrong with a view, if anything is. */
type Rule = (view: View, phone: Phone) => string | false | undefined

/** Rounding to pixels and borders account for so many points. */
const TOLERANCE = 2
const GRID = 12

/** A height of 0 is that of a triangle, which is all borders. */
const keepsItsHeight: Rule = ({ props: { height }, frame }) =>
  height > 0 &&
  frame.height > height + TOLERANCE &&
  `is ${Math.round(frame.height)} points high instead of ${height}`

const hasASize: Rule = (view) => {
  const isToBeSeen = isText(view) ? wordsOf(view) : /Image|Lottie|Video|SvgView/.test(view.kind)
  return !!isToBeSeen && Math.min(view.frame.width, view.frame.height) < 0.3 && 'has no size'
}

const staysInItsRow: Rule = (view) => {
  const { props, frame, parent } = view
  if (!isText(view) || props.position === 'absolute') return
  const beyond = frame.x + frame.width - parent!.frame.width
  return beyond > TOLERANCE && `runs ${Math.round(beyond)} points out of its parent`
}

const liesAtTheEdge: Rule = ({ props, frame, parent }) => {
  const { top, bottom, marginTop = 0, marginBottom = 0 } = props
  const inside =
    (top === '100%' && parent!.frame.height + marginTop - frame.y) ||
    (bottom === '100%' && frame.y + frame.height + marginBottom) ||
    0
  return inside > TOLERANCE && `is placed at "100%", but lies ${Math.round(inside)} points inside its parent`
}

const hasItsPointerEventsHeeded: Rule = (view, { platform }) =>
  (view.props.pointerEvents ?? 'auto') !== 'auto' &&
  !touchRules[platform].heedsPointerEvents(view) &&
  'has pointerEvents, which only plain views heed here'

const takesItsTouch: Rule = (view, { finger, describe }) => {
  if (!isButton(view) || !isWithin(finger.targetAt(centreOf(view), asDrawn), view)) return
  const target = finger.targetAt(centreOf(view))
  return !isWithin(target, view) && `is drawn in front, but its touch goes to ${target && describe(target)}`
}

/** The cart bar and the toasts are meant to stay in front of a sheet. */
const mayCoverSheets = (view: View, { release }: Phone) =>
  ownersOf(view, release).some(({ source }) => /^src\/(shop\/cart-bar|components\/toast)\//.test(source))

const isBackdrop = ({ props }: View) => props.testID === 'sheetBackdrop'

const takesAllTouchesAsASheet: Rule = (view, phone) => {
  if (!isBackdrop(view)) return
  const window = phone.finger.frontWindow()
  if (shownIn(window).findLast(isBackdrop) !== view) return
  const sheet = view.parent!
  for (let y = GRID / 2; y < screen.height; y += GRID) {
    for (let x = GRID / 2; x < screen.width; x += GRID) {
      const target = phone.finger.targetAt({ x, y }, undefined, window)
      if (!target || isWithin(target, sheet) || mayCoverSheets(target, phone)) continue
      const taker = lineOf(target).find((outer) => isButton(outer) || isScroller(outer)) ?? target
      return `is open, but a touch at ${x}, ${y} goes to ${phone.describe(taker)}`
    }
  }
}

/** Android draws what has an elevation above its siblings, whatever their order. */
const isDrawnOnTopAsASheet: Rule = (view, phone) => {
  if (phone.platform !== 'android' || !isBackdrop(view)) return
  const sheet = view.parent!
  const siblings = lineOf(sheet)
    .map(nativeChildren)
    .find((children) => children.some((child) => child.view === sheet))
  const raised = siblings?.find(({ view }) => view.props.elevation > 0 && !mayCoverSheets(view, phone))
  return raised && `is open, but ${phone.describe(raised.view)} is drawn over it`
}

const rules = [
  keepsItsHeight,
  hasASize,
  staysInItsRow,
  liesAtTheEdge,
  hasItsPointerEventsHeeded,
  takesItsTouch,
  takesAllTouchesAsASheet,
  isDrawnOnTopAsASheet,
]

/** Holds the page in front, as it is now, against what a browser forgives and a phone doesn't. */
export function lookOver(phone: Phone) {
  for (const view of phone.views()) {
    for (const rule of rules) {
      const complaint = rule(view, phone)
      if (complaint) phone.faults.add(`${phone.page()}: ${phone.describe(view)} ${complaint}`)
    }
  }
}
