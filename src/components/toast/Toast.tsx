import { useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react'
import { useHostScreen } from '@/core/screens/HostScreen'
import { hostScreens } from '@/core/screens/hostScreens'
import { wait } from '@/core/utils/timing'
import { useKeyboardHeight } from '../keyboard/useKeyboard'
import { BannerToast } from './BannerToast'
import { PillToast } from './PillToast'
import { toastQueue, ToastType, type QueuedToast } from './ToastService'
import type { ToastLook } from './useToastMotion'

/** Shows the toasts of `ToastService`, one at a time, over the page whose root mounts it. */
export function Toast() {
  const { message, params, toastUIRef } = useToastStyle()
  const keyboardHeight = useKeyboardHeight()
  if (!message) return null
  return params.type === ToastType.androidToast ? (
    <PillToast ref={toastUIRef} message={message} keyboardHeight={keyboardHeight} {...params} />
  ) : (
    <BannerToast ref={toastUIRef} message={message} />
  )
}

const DEFAULT_DURATION = 2500

/** What a toast host draws, and the handle on the look that draws it. The last toast stays, out of sight. */
function useToastStyle() {
  const isInFront = useToastsInFront()
  const next = useSyncExternalStore(toastQueue.subscribe, () => toastQueue.head)
  const head = isInFront ? next : undefined
  const [shown, setShown] = useState<QueuedToast>({ message: '', params: {} })
  const toastUIRef = useRef<ToastLook>(null)
  if (head && head !== shown) setShown(head)

  useEffect(() => {
    const look = toastUIRef.current
    if (!head || !look) return
    let current = true

    async function displayToast(toast: QueuedToast, { showToast, hideToast }: ToastLook) {
      toastQueue.letGo()
      showToast()
      await wait(toast.params.duration ?? DEFAULT_DURATION)
      if (!current) return
      toastQueue.letGo(toast)
      await hideToast()
      if (!current) return
      current = false
      toastQueue.remove(toast)
    }

    void displayToast(head, look)
    return () => {
      if (current) void look.hideToast()
      current = false
    }
  }, [head])

  return { ...shown, toastUIRef }
}

function useToastsInFront() {
  const screen = useHostScreen()
  useLayoutEffect(() => {
    const stop = hostScreens.showToastsOn(screen)
    return () => {
      stop()
      if (!hostScreens.withToasts) toastQueue.clear()
    }
  }, [screen])
  return useSyncExternalStore(hostScreens.subscribe, () => hostScreens.withToasts === screen)
}
