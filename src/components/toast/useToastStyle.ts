import { useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react'
import { useOnAppear } from '@/core/launch/useScreenLifecycle'
import { wait } from '@/core/utils/timing'
import { toastQueue, type QueuedToast } from './ToastService'
import type { ToastLook } from './useToastMotion'

const DEFAULT_DURATION = 2500

/** What a toast host draws, and the handle on the look that draws it. The last toast stays, out of sight. */
export function useToastStyle() {
  const [host] = useState({})
  const head = useSyncExternalStore(toastQueue.subscribe, () => toastQueue.headFor(host))
  const [shown, setShown] = useState<QueuedToast>({ message: '', params: {} })
  const toastUIRef = useRef<ToastLook>(null)
  if (head && head !== shown) setShown(head)

  useLayoutEffect(() => toastQueue.mount(host), [host])
  useOnAppear(() => toastQueue.bringToFront(host))

  useEffect(() => {
    const look = toastUIRef.current
    if (!head || !look) return
    let current = true

    async function displayToast(toast: QueuedToast, { showToast, hideToast }: ToastLook) {
      showToast()
      await wait(toast.params.duration ?? DEFAULT_DURATION)
      if (!current) return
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
