import { useSyncExternalStore } from 'react'
import { useAddons } from '../AddonProvider'

/** The strip that is open under a row of the list, if any. */
export function useStrip(row: string) {
  const { register } = useAddons()
  return useSyncExternalStore(register.subscribe, () => register.stripOf(row))
}
