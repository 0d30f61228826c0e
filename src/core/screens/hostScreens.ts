import { createNavigationContainerRef } from '@react-navigation/native'
import { host } from '../host/host'
import { LifecycleState } from '../host/types'
import type { LaunchProperties } from '../launch/LaunchProperties'
import { createSignal } from '../utils/createSignal'

export type StackRoutes = Record<string, object | undefined>

type BackHandler = {
  press(): void
  /** False while another page of the stack lies over the handler's own. */
  isInFront(): boolean
}

const createHostScreen = (hashCode?: LaunchProperties['hashCode']) => ({
  hashCode,
  /** Ready while the page in the host screen is a stack. */
  stack: createNavigationContainerRef<StackRoutes>(),
  /** The newest last. */
  backHandlers: [] as BackHandler[],
  hasToasts: false,
})

type HostScreen = ReturnType<typeof createHostScreen>

/** For so long, a report that a new screen has come into sight tells of its opening alone. */
const OPENING = 1000

/** Stands below them all, so that there is always one in front. */
export const ground = createHostScreen()

let screens = [ground]
let visits = 0
const { subscribe, emit } = createSignal()

/** The host screens that show a page of ours, in the order in which the customer sees them. */
export const hostScreens = {
  /** Tells that one has opened, closed or come into sight. */
  subscribe,

  get inFront() {
    return screens.at(-1)!
  },

  /** Grows each time that a page opens or comes back into sight: in between, the customer may have been anywhere. */
  get visits() {
    return visits
  },

  /** The one whose page shows toasts now. Not every page does. */
  get withToasts() {
    return screens.findLast(({ hasToasts }) => hasToasts)
  },

  showToastsOn(screen: HostScreen) {
    const show = (hasToasts: boolean) => {
      screen.hasToasts = hasToasts
      emit()
    }
    show(true)
    return () => show(false)
  },

  create(hashCode: LaunchProperties['hashCode']) {
    visits += 1
    return createHostScreen(hashCode)
  },

  open(screen: HostScreen) {
    screens = [...screens, screen]
    let openingEnds = performance.now() + OPENING
    const stop = host.onLifecycle(screen.hashCode, (state) => {
      if (state === LifecycleState.onDisappear) openingEnds = 0
      if (state !== LifecycleState.onAppear) return
      const isOpening = hostScreens.inFront === screen && performance.now() < openingEnds
      if (isOpening) emit()
      else hostScreens.bringToFront(screen)
    })
    emit()
    return () => {
      stop()
      visits += 1
      screens = screens.filter((other) => other !== screen)
      emit()
    }
  },

  /** One can come back while another that lay over it is still there. */
  bringToFront(screen: HostScreen) {
    visits += 1
    if (screens.includes(screen)) screens = [...screens.filter((other) => other !== screen), screen]
    emit()
  },
}
