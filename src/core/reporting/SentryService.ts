import { RemoteConfig } from '../config/RemoteConfig'
import { settings } from '../settings'
import { bundleVersion } from '../utils/packageManifest'
import { reporter } from './reporter'
import type { CrashReport } from './types'

const defaults = {
  replaysSessionSampleRate: 0.1,
  replaysOnErrorSampleRate: 0,
  enableAutoPerformanceTracing: true,
  enableAutoSessionTracking: true,
  sendDefaultPii: true,
  debug: false,
  tracesSampleRate: 1,
}

export const { navigationIntegration } = reporter

export const SentryService = {
  getStaticInstance(): Record<string, unknown> {
    try {
      return JSON.parse(RemoteConfig.getStringValueInSync(RemoteConfig.keys.sentryStatic) ?? '') ?? defaults
    } catch {
      return defaults
    }
  },

  init() {
    reporter.init({
      address: settings.reportAddress,
      navigationIntegration,
      overrides: SentryService.getStaticInstance(),
      filterReport: onError,
    })
  },
}

/** Native crashes are the host app's to report. */
export function onError(report: CrashReport) {
  report.addMetadata('bundle_version', { version: bundleVersion })
  return report.errors[0]?.type !== 'native'
}
