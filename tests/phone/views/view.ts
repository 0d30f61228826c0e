import type { Node as YogaNode } from 'yoga-layout/load'

export type Props = Record<string, any>
export type Point = { x: number; y: number }
export type Box = Point & { width: number; height: number }
export type Edges = { left: number; top: number; right: number; bottom: number }

/** React's own record of a component, which it hands over with each view. */
export type Fiber = { type: any; return: Fiber | null }

export type View = {
  tag: number
  /** The name of the native component. */
  kind: string
  fiber?: Fiber
  /** What React gave it, and over that what is `animated`. */
  props: Props
  rendered: Props
  animated?: Props
  parent?: View
  children: View[]
  /** The parts of a text have none. */
  yoga?: YogaNode
  /** Its place in its parent. */
  frame: Box
  /** What it and its children covered at its last layout, from its own corner. */
  reach: Edges
  scrolled: Point
}

export const createView = (tag: number, kind: string, fiber?: Fiber): View => ({
  tag,
  kind,
  fiber,
  props: {},
  rendered: {},
  children: [],
  frame: { x: 0, y: 0, width: 0, height: 0 },
  reach: { left: 0, top: 0, right: 0, bottom: 0 },
  scrolled: { x: 0, y: 0 },
})

export const isRoot = ({ kind }: View) => kind === 'Root'
export const isText = ({ kind }: View) => kind === 'RCTText'
export const isInput = ({ kind }: View) => kind.includes('TextInput')
export const isScroller = ({ kind }: View) => kind.endsWith('ScrollView')
export const isModal = ({ kind }: View) => kind.endsWith('ModalHostView')
export const isLottie = ({ kind }: View) => kind === 'LottieAnimationView'
export const isButton = (view: View) => !!view.props.onResponderRelease && !isScroller(view) && !isInput(view)
export const clips = ({ props }: View) => (props.overflow ?? 'visible') !== 'visible'

/** The view and all around it, from the inside out. */
export function lineOf(view: View | undefined) {
  const line: View[] = []
  for (; view; view = view.parent) line.push(view)
  return line
}

export const isWithin = (view: View | undefined, outer: View) => lineOf(view).includes(outer)

export const isMounted = (view: View): boolean =>
  view.parent ? view.parent.children.includes(view) && isMounted(view.parent) : isRoot(view)

/** Of a stack of screens only the last one shows, and a drawing counts as one view. */
export function shownChildren({ kind, children }: View) {
  if (kind.startsWith('RNSVGSvgView')) return []
  return (kind === 'RNSScreenStack' ? children.slice(-1) : children).filter(
    (child) => child.yoga && child.props.display !== 'none' && child.kind !== 'RNSScreenStackHeaderConfig',
  )
}

export function shownIn(view: View, found: View[] = []) {
  found.push(view)
  for (const child of shownChildren(view)) shownIn(child, found)
  return found
}

export const textOf = (view: View): string =>
  view.kind === 'RCTRawText'
    ? view.props.text
    : view.children.map(textOf).join(view.kind.endsWith('Text') ? '' : ' ')

export const wordsOf = (view: View) => textOf(view).replace(/\s+/g, ' ').trim()

/** How far its transform moves it. Scales and turns are left out. */
export function shiftOf({ props: { transform }, frame }: View): Point {
  const points = (by: number | string = 0, whole: number) =>
    typeof by === 'string' ? (parseFloat(by) * whole) / 100 : by
  const shift = { x: 0, y: 0 }
  for (const { translateX, translateY } of Array.isArray(transform) ? transform : []) {
    shift.x += points(translateX, frame.width)
    shift.y += points(translateY, frame.height)
  }
  return shift
}

/** What answers to a touch, from its own corner. */
export function touchAreaOf({ props: { hitSlop }, frame }: View): Edges {
  const slop = (edge: string) => (typeof hitSlop === 'number' ? hitSlop : (hitSlop?.[edge] ?? 0))
  return {
    left: -slop('left'),
    top: -slop('top'),
    right: frame.width + slop('right'),
    bottom: frame.height + slop('bottom'),
  }
}

/** Where it is drawn on the screen. */
export function boxOf(view: View): Box {
  const box = { ...view.frame, x: 0, y: 0 }
  for (const step of lineOf(view)) {
    if (isModal(step)) break
    const shift = shiftOf(step)
    box.x += step.frame.x + shift.x - (step.parent?.scrolled.x ?? 0)
    box.y += step.frame.y + shift.y - (step.parent?.scrolled.y ?? 0)
  }
  return box
}

export function centreOf(view: View): Point {
  const { x, y, width, height } = boxOf(view)
  return { x: x + width / 2, y: y + height / 2 }
}
