import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'

/** Runs when the screen comes to the front of the in-app stack, the first time too. */
export function useOnFocus(listener: () => void) {
  const navigation = use(NavigationContext)
  const notify = useEffectEvent(listener)
  useEffect(() => navigation?.addListener('focus', () => notify()), [navigation])
}
