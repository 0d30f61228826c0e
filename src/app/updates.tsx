import * as Updates from 'expo-updates'
import { type ComponentType, useEffect } from 'react'
import { AppState } from 'react-native'
import { notify } from '@/core/reporting/notify'

/**
 * Fetches a newer page bundle, which runs from the next start, or at once when mandatory. The update client checks its
 * signature only where the host app carries a certificate.
 */
export async function syncUpdates() {
  if (!Updates.isEnabled) return
  try {
    const { isAvailable, manifest } = await Updates.checkForUpdateAsync()
    if (!isAvailable) return
    await Updates.fetchUpdateAsync()
    if (isMandatory(manifest)) await Updates.reloadAsync()
  } catch (error) {
    notify(error)
  }
}

/** The update server writes all metadata as text. */
const isMandatory = (manifest: Updates.Manifest | undefined) =>
  !!manifest &&
  'metadata' in manifest &&
  String((manifest.metadata as { mandatory?: unknown }).mandatory) === 'true'

export function withUpdates<Props extends object>(Root: ComponentType<Props>): ComponentType<Props> {
  return function UpdatedRoot(props: Props) {
    useEffect(() => {
      const subscription = AppState.addEventListener('change', (state) => {
        if (state === 'active') void syncUpdates()
      })
      return () => subscription.remove()
    }, [])
    return <Root {...props} />
  }
}
