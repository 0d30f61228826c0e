import type { PretendHost } from './pretendHost'

type Properties = Record<string, unknown>
export type Shown = { setVisible(isVisible: boolean): void; remove(): void }
type Screen = Shown & { hashCode: unknown; onClose?(): void }

/** The screens of the host app, one over the other. `launch` gives a page's properties, and `mount` starts it. */
export function createHostScreens(
  pretend: PretendHost,
  launch: (page: string, props: object) => Properties,
  mount: (properties: Properties) => Shown,
) {
  const screens: Screen[] = []
  let opened = 0

  function show(properties: Properties, onClose?: () => void) {
    screens.push({ ...mount(properties), hashCode: properties.hashCode, onClose })
    opened += 1
  }

  function take() {
    const screen = screens.pop()!
    pretend.lifecycle('willDisappear', { isMovingOut: true }, screen.hashCode)
    screen.remove()
    screen.onClose?.()
  }

  const next = (page: string, props: object = {}) =>
    launch(page, { hashCode: `preview-${opened + 1}`, ...props })

  return {
    show,
    /** Closes all pages and opens one in the same runtime, as the host app does all day. */
    open(page: string, props?: object) {
      while (screens.length > 0) take()
      show(next(page, props))
    },
    /** Opens a page over the one in front, which stays as it is. */
    openOver(page: string, props?: object, onClose?: () => void) {
      const below = screens.at(-1)!
      pretend.lifecycle('willDisappear', { isMovingOut: false }, below.hashCode)
      below.setVisible(false)
      pretend.lifecycle('onDisappear', {}, below.hashCode)
      show(next(page, props), onClose)
    },
    /** Goes back to the page below, if there is one. */
    close() {
      if (screens.length < 2) return false
      take()
      const { setVisible, hashCode } = screens.at(-1)!
      setVisible(true)
      pretend.lifecycle('onAppear', {}, hashCode)
      return true
    },
  }
}

export type HostScreens = ReturnType<typeof createHostScreens>
