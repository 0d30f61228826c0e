import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { host } from '../host/host'
import { useHostScreen, useOnAppear } from '../launch/useScreenLifecycle'
import { NavigationService, readyStack } from './NavigationService'

type Handler = {
  screen: ReturnType<typeof useHostScreen>
  press: () => void
  /** False while another page of the stack lies over the handler's own. */
  isInFront: () => boolean
}

const handlers: Handler[] = []

/** Those of one host screen stand together: what opens on a covered one must not take the press. */
function addHandler(screen: Handler['screen'], press: Handler['press'], isInFront = () => true) {
  const handler = { screen, press, isInFront }
  const neighbour = handlers.findLastIndex((other) => other.screen === screen)
  handlers.splice(neighbour === -1 ? handlers.length : neighbour + 1, 0, handler)
  return () => void handlers.splice(handlers.indexOf(handler), 1)
}

/** A host screen can come back to the front while the one that lay over it is still there. */
function bringForward(screen: Handler['screen']) {
  const rank = (handler: Handler) => Number(handler.screen === screen)
  handlers.sort((one, other) => rank(one) - rank(other))
}

const handleBackPress = () => {
  handlers.findLast(({ isInFront }) => isInFront())?.press()
  return true
}

/** Handles the hardware back press while the caller is mounted: one step back, then the callback. */
export function useBackHandler(callback?: () => void) {
  const screen = useHostScreen()
  useOnAppear(() => bringForward(screen))
  // The root gives no callback. It takes its place before the pages in it take theirs, so that theirs win.
  useLayoutEffect(() => (callback ? undefined : addHandler(screen, goBackOrLeave)), [screen, callback])

  useEffect(() => {
    if (!callback) return
    return addHandler(screen, () => {
      NavigationService.goBack()
      callback()
    })
  }, [screen, callback])

  useEffect(() => host.onHardwareBack(handleBackPress), [callback])
}

/** Takes the hardware back press for something of the caller's own, as a sheet is, while its page is in front. */
export function useOwnBackPress(listener: () => void) {
  const navigation = use(NavigationContext)
  const screen = useHostScreen()
  const notify = useEffectEvent(listener)
  useEffect(
    () =>
      addHandler(
        screen,
        () => notify(),
        () => navigation?.isFocused() ?? true,
      ),
    [screen, navigation],
  )
  useEffect(() => host.onHardwareBack(handleBackPress), [])
}

/** A page outside the in-app stack, as the wallet is, has only its host screen to leave. */
function goBackOrLeave() {
  if (readyStack()) NavigationService.goBack()
  else host.closeScreen()
}
