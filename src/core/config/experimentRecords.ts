import { host } from '../host/host'
import type { ABRecord } from '../launch/LaunchProperties'
import { notify } from '../reporting/notify'

function parseConfig(config: unknown) {
  try {
    return JSON.parse(String(config))
  } catch (error) {
    notify(error)
    return {}
  }
}

/** The Android host sends each experiment's configuration as JSON text, the iOS host as a record. */
export function getProcessedABValues(record: ABRecord | undefined): ABRecord | undefined {
  if (host.platform !== 'android' || !record) return record
  return Object.fromEntries(
    Object.entries(record).map(([name, entry]) =>
      entry && typeof entry === 'object' && 'config' in entry
        ? [name, { ...entry, config: parseConfig(entry.config) }]
        : [name, entry],
    ),
  )
}
