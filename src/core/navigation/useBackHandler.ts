import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { host } from '../host/host'
import { NavigationService, readyStack } from './NavigationService'

const handlers: (() => void)[] = []

function addHandler(handler: () => void) {
  handlers.push(handler)
  return () => void handlers.splice(handlers.indexOf(handler), 1)
}

const handleBackPress = () => {
  handlers.at(-1)?.()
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

/** Takes the hardware back press on a page outside the in-app stack, while the caller is in front there. */
export function useOwnBackPress(listener: () => void, isInFront = true) {
  const notify = useEffectEvent(listener)
  useEffect(() => (isInFront ? addHandler(() => notify()) : undefined), [isInFront])
  useEffect(() => host.onHardwareBack(handleBackPress), [])
}

/** A page outside the in-app stack, as the wallet is, has only its host screen to leave. */
function goBackOrLeave() {
  if (readyStack()) NavigationService.goBack()
  else host.closeScreen()
}
