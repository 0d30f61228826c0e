import { AppRegistry } from 'react-native'
import { launched, launchLater, pretend } from './connect'

type Shown = { unmount(): void }
type Screen = { hashCode: unknown; element: HTMLElement; shown: Shown; onClose?(): void }

const screens: Screen[] = []
let opened = 0

function show(properties: Record<string, unknown>, onClose?: () => void) {
  const element = document.getElementById('root')!.appendChild(document.createElement('div'))
  const app = AppRegistry.runApplication('App', { initialProps: properties, rootTag: element })
  screens.push({ hashCode: properties.hashCode, element, shown: app as unknown as Shown, onClose })
  opened += 1
}

function take(isMovingOut = true) {
  const screen = screens.pop()!
  pretend.lifecycle('willDisappear', { isMovingOut }, screen.hashCode)
  screen.shown.unmount()
  screen.element.remove()
  screen.onClose?.()
}

const next = (page: string, props: object = {}) =>
  launchLater(page, { hashCode: `preview-${opened + 1}`, ...props })

/** Closes all pages and opens one in the same runtime, as the host app does all day. */
export function open(page: string, props?: object) {
  while (screens.length > 0) take()
  show(next(page, props))
}

/** Opens a page over the one in front, which stays as it is. */
export function openOver(page: string, props?: object, onClose?: () => void) {
  const below = screens.at(-1)!
  pretend.lifecycle('willDisappear', { isMovingOut: false }, below.hashCode)
  below.element.style.visibility = 'hidden'
  pretend.lifecycle('onDisappear', {}, below.hashCode)
  show(next(page, props), onClose)
}

/** Goes back to the page below, if there is one. */
export function close() {
  if (screens.length < 2) return false
  take()
  const { element, hashCode } = screens.at(-1)!
  element.style.visibility = ''
  pretend.lifecycle('onAppear', {}, hashCode)
  return true
}

show(launched)
