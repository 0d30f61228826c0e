import { EventEmitter } from 'node:events'
import type { Yoga } from 'yoga-layout/load'
import type { Engine } from '../engine/engine'
import { createLayout, isLeaf } from './layout'
import { describe } from './describe'
import { createScrolling } from './scrolling'
import { createView, isMounted, isRoot, isScroller, lineOf, type Props, type View } from './view'

/** One state of a view, as React describes it. What doesn't change keeps its node. */
export type Node = { view: View; props: Props; children: Node[] }

type Happenings = {
  mount: [View]
  command: [View, name: string, args: any[]]
  event: [View, name: string, body: object]
  /** The same for the UI thread, which alone hears of gestures. */
  uiEvent: [View, name: string, body: object]
}

/** The views of all host screens: kept as React and the animations want them, and laid out after each change. */
export function createViews(yoga: Yoga, engine: Engine) {
  const { faults, release } = engine
  const layout = createLayout(yoga, engine)
  const happenings = new EventEmitter<Happenings>()
  const roots = new Map<number, View>()
  const nodes = new WeakMap<View, Node>()
  const scrollers = new Set<View>()

  /** Raises a native event, such as "Scroll", for both threads. */
  function emit(view: View, name: string, body: object = {}) {
    happenings.emit('uiEvent', view, name, body)
    happenings.emit('event', view, name, body)
  }
  const scrolling = createScrolling(emit)

  function setProps(view: View, rendered: Props) {
    view.rendered = rendered
    view.props = view.animated ? { ...rendered, ...view.animated } : rendered
    layout.restyle(view)
  }

  function setChildren(view: View, next: Node[], isInText: boolean) {
    const before = view.children
    view.children = next.map((node) => update(node, view, isInText))
    const isSame = before.length === next.length && before.every((child, at) => child === view.children[at])
    if (isLeaf(view)) view.yoga?.markDirty()
    else if (!isSame) layout.adoptChildren(view)
  }

  function update(node: Node, parent: View, isInText: boolean) {
    const { view } = node
    const known = nodes.get(view)
    if (known === node) return view
    nodes.set(view, node)
    view.parent = parent
    if (!known && !isInText) {
      if (view.kind === 'RCTRawText') faults.add(`A text outside <Text> in ${describe(parent, release)}`)
      else layout.add(view)
    }
    if (node.props !== known?.props) setProps(view, node.props)
    setChildren(view, node.children, isInText || isLeaf(view))
    if (!known) {
      if (isScroller(view)) scrollers.add(view)
      happenings.emit('mount', view)
    }
    return view
  }

  function change(root: View, apply: () => void) {
    const held = [...scrollers].map(scrolling.hold)
    apply()
    layout.layOut(root, (view) => view.props.onLayout && emit(view, 'Layout', { layout: view.frame }))
    for (const follow of held) follow()
  }

  function rootFor(tag: number) {
    if (!roots.has(tag)) {
      const root = createView(tag, 'Root')
      layout.add(root)
      layout.restyle(root)
      roots.set(tag, root)
    }
    return roots.get(tag)!
  }

  return {
    happenings,
    emit,
    scrolling,
    rootFor,
    nodeOf: (view: View) => nodes.get(view),
    free: layout.free,

    commit(rootTag: number, children: Node[]) {
      const root = rootFor(rootTag)
      change(root, () => setChildren(root, children, false))
      for (const scroller of scrollers) if (!isMounted(scroller)) scrollers.delete(scroller)
    },

    animate(changes: [View, Props][]) {
      const rootOf = (view: View) => lineOf(view).find(isRoot)
      for (const root of new Set(changes.map(([view]) => rootOf(view)))) {
        if (!root) continue
        change(root, () => {
          for (const [view, props] of changes.filter(([changed]) => rootOf(changed) === root)) {
            view.animated = { ...view.animated, ...props }
            setProps(view, view.rendered)
          }
        })
      }
    },
  }
}

export type Views = ReturnType<typeof createViews>
