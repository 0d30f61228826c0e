import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { host } from '../host/host'
import { useHostScreen } from '../screens/HostScreen'
import { hostScreens } from '../screens/hostScreens'
import { NavigationService } from './NavigationService'

/** The press belongs to what opened last on the page in front. A page without a stack has only its host screen to leave. */
function handleBackPress() {
  const { backHandlers, stack } = hostScreens.inFront
  const own = backHandlers.findLast(({ isInFront }) => isInFront())
  if (own) own.press()
  else if (stack.isReady()) NavigationService.goBack()
  else host.closeScreen()
  return true
}

/** Handles the hardware back press while the caller is mounted: one step back, then the callback. */
export function useBackHandler(callback?: () => void) {
  useOwnBackPress(
    callback &&
      (() => {
        NavigationService.goBack()
        callback()
      }),
  )
}

/** Takes the hardware back press for something of the caller's own, as a sheet is, while its page is in front. */
export function useOwnBackPress(listener?: () => void) {
  const navigation = use(NavigationContext)
  const { backHandlers } = useHostScreen()
  const press = useEffectEvent(() => listener?.())
  const isTaken = listener !== undefined

  useEffect(() => {
    if (!isTaken) return
    const handler = { press: () => press(), isInFront: () => navigation?.isFocused() ?? true }
    backHandlers.push(handler)
    return () => void backHandlers.splice(backHandlers.indexOf(handler), 1)
  }, [isTaken, navigation, backHandlers])
  // The platform asks first who listened last, and a stack that opened since would go back by itself.
  useEffect(() => host.onHardwareBack(handleBackPress), [])
}
