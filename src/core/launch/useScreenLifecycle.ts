import { useRef, useState } from 'react'
import { LifecycleState, useHostLifecycle } from '../host/events'
import type { LifecycleListener } from '../host/types'
import { getPlatformValues } from './PlatformValues'

/** Follows the life of the host screen that the caller was opened in. */
export function useScreenLifecycle(listener: LifecycleListener) {
  const [hostScreen] = useState(() => getPlatformValues().getValue('instanceHashCode'))
  useHostLifecycle(hostScreen, listener)
}

/** Runs whenever that screen comes into sight. */
export const useOnAppear = (listener: () => void) =>
  useScreenLifecycle((state) => {
    if (state === LifecycleState.onAppear) listener()
  })

/** Runs whenever that screen comes back into sight after the customer had left it. */
export function useOnReturn(listener: () => void) {
  const wasHidden = useRef(false)
  useScreenLifecycle((state) => {
    if (state === LifecycleState.onDisappear) wasHidden.current = true
    if (state === LifecycleState.onAppear && wasHidden.current) listener()
  })
}
