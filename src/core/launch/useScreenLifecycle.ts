import { createContext, use, useRef, useState } from 'react'
import { LifecycleState, useHostLifecycle } from '../host/events'
import type { LifecycleListener } from '../host/types'
import type { LaunchProperties } from './LaunchProperties'
import { getPlatformValues } from './PlatformValues'

/** The host screen that the page stands in, by its `hashCode`. Each root hands down its own. */
export const HostScreen = createContext<LaunchProperties['hashCode']>(undefined)

export function useHostScreen() {
  // A root stands above what it hands down. When it mounts, the newest launch is its own.
  const [newest] = useState(() => getPlatformValues().getValue('instanceHashCode'))
  return use(HostScreen) ?? newest
}

/** Follows the life of the host screen that the caller stands in. */
export const useScreenLifecycle = (listener: LifecycleListener) => useHostLifecycle(useHostScreen(), listener)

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
