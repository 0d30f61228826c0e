import { useEffect } from 'react'
import { getPlatformValues } from '../launch/PlatformValues'
import { RemoteConfig } from '../config/RemoteConfig'
import { hostScreens } from '../screens/hostScreens'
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

function identify() {
  const { authToken: _, ...context } = getPlatformValues().getAllValues()
  reporter.identify({
    environment: context.env === 'QA' ? 'development' : 'production',
    userId: getPlatformValues().getCutomerKey(),
    context,
  })
}

/** Tells the reports who and where the customer is, anew whenever their host screen shows again. */
export function useSentry() {
  useEffect(() => {
    identify()
    const stops = [hostScreens.subscribe(identify), getPlatformValues().subscribeToCustomer(identify)]
    return () => stops.forEach((stop) => stop())
  }, [])
}
