import {
  createContext,
  type PropsWithChildren,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { host } from '../host/host'
import { type LifecycleListener, LifecycleState } from '../host/types'
import type { LaunchProperties } from '../launch/LaunchProperties'
import { useOnChange } from '../utils/useOnChange'
import { ground, hostScreens } from './hostScreens'

const HostScreenContext = createContext(ground)

/** Stands around everything that the page of one launch draws. */
export function HostScreen({ hashCode, children }: PropsWithChildren<Pick<LaunchProperties, 'hashCode'>>) {
  const [screen] = useState(() => hostScreens.create(hashCode))
  useLayoutEffect(() => hostScreens.open(screen), [screen])
  return <HostScreenContext value={screen}>{children}</HostScreenContext>
}

/** The host screen that the caller stands in, which may be covered by others. */
export const useHostScreen = () => use(HostScreenContext)

/** Follows the life of that screen. */
export function useScreenLifecycle(listener: LifecycleListener) {
  const { hashCode } = useHostScreen()
  const notify = useEffectEvent(listener)
  useEffect(() => host.onLifecycle(hashCode, (state, detail) => notify(state, detail)), [hashCode])
}

/** Runs whenever that screen comes into sight. */
export const useOnAppear = (listener: () => void) =>
  useScreenLifecycle((state) => {
    if (state === LifecycleState.onAppear) listener()
  })

/**
 * Runs whenever that screen comes back into sight after the customer had left it, and tells whether it ever has. The page
 * is drawn again first: only then is it sure that it still shows what is this customer's.
 */
export function useOnReturn(listener: () => void) {
  const wasHidden = useRef(false)
  const [returns, setReturns] = useState(0)
  useScreenLifecycle((state) => {
    if (state === LifecycleState.onDisappear) wasHidden.current = true
    if (state === LifecycleState.onAppear && wasHidden.current) setReturns((count) => count + 1)
  })
  useOnChange(returns, listener)
  return returns > 0
}
