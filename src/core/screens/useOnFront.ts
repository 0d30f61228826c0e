import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { useOnAppear } from './HostScreen'

/** Runs when the screen comes to the front of the in-app stack, the first time too. */
export function useOnFocus(listener: () => void) {
  const navigation = use(NavigationContext)
  const notify = useEffectEvent(listener)
  useEffect(() => navigation?.addListener('focus', () => notify()), [navigation])
}

/** Runs as well when the host screen comes into sight with this page in front. */
export function useOnFront(listener: () => void) {
  const navigation = use(NavigationContext)
  useOnFocus(listener)
  useOnAppear(() => {
    if (navigation?.isFocused() ?? true) listener()
  })
}
