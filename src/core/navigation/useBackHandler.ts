import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { host } from '../host/host'
import { NavigationService, readyStack } from './NavigationService'

type Handler = {
  press: () => void
  /** False while another page of the stack lies over the handler's own. */
  isInFront: () => boolean
}

const handlers: Handler[] = []

function addHandler(press: Handler['press'], isInFront = () => true) {
  const handler = { press, isInFront }
  handlers.push(handler)
  return () => void handlers.splice(handlers.indexOf(handler), 1)
}

const handleBackPress = () => {
  handlers.findLast(({ isInFront }) => isInFront())?.press()
  return true
}

/** Handles the hardware back press while the caller is mounted: one step back, then the callback. */
export function useBackHandler(callback?: () => void) {
  // The root gives no callback. It takes its place before the pages in it take theirs, so that theirs win.
  useLayoutEffect(() => (callback ? undefined : addHandler(goBackOrLeave)), [callback])

  useEffect(() => {
    if (!callback) return
    return addHandler(() => {
      NavigationService.goBack()
      callback()
    })
  }, [callback])

  useEffect(() => host.onHardwareBack(handleBackPress), [callback])
}

/** Takes the hardware back press for something of the caller's own, as a sheet is, while its page is in front. */
export function useOwnBackPress(listener: () => void) {
  const navigation = use(NavigationContext)
  const notify = useEffectEvent(listener)
  useEffect(
    () =>
      addHandler(
        () => notify(),
        () => navigation?.isFocused() ?? true,
      ),
    [navigation],
  )
  useEffect(() => host.onHardwareBack(handleBackPress), [])
}

/** A page outside the in-app stack, as the wallet is, has only its host screen to leave. */
function goBackOrLeave() {
  if (readyStack()) NavigationService.goBack()
  else host.closeScreen()
}
