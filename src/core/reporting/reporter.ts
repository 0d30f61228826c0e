import * as Sentry from '@sentry/react-native'
import type { Reporter } from './types'

export const reporter: Reporter = {
  navigationIntegration: Sentry.reactNavigationIntegration({
    enableTimeToInitialDisplay: true,
    routeChangeTimeoutMs: 1000,
    ignoreEmptyBackNavigationTransactions: true,
  }),
  init({ address, navigationIntegration, overrides, filterReport }) {
    Sentry.init({
      dsn: address,
      enabled: Boolean(address),
      // It would send the host app's own crashes, past the filter below.
      enableNativeCrashHandling: false,
      integrations: (defaults) => [
        // It would tag every report with the crash reporter's own native calls.
        ...defaults.filter(({ name }) => name !== 'TurboModuleContext'),
        // The addresses of requests hold customers' keys and phone numbers.
        Sentry.breadcrumbsIntegration({ fetch: false }),
        Sentry.reactNativeTracingIntegration({ traceFetch: true }),
        Sentry.mobileReplayIntegration(),
        navigationIntegration as ReturnType<typeof Sentry.reactNavigationIntegration>,
      ],
      beforeSend: (event) => {
        const report = {
          errors: (event.exception?.values ?? []).map(({ mechanism }) => ({ type: mechanism?.type ?? '' })),
          addMetadata: (section: string, data: Record<string, unknown>) => {
            event.contexts = { ...event.contexts, [section]: data }
          },
        }
        return filterReport(report) ? event : null
      },
      ...overrides,
    })
  },
  notify: (error) => {
    Sentry.captureException(error, { mechanism: { handled: true, type: 'generic' } })
  },
  setCodeBundleId: (id) => Sentry.setTag('code_bundle_id', id),
  identify({ environment, userId, context }) {
    Sentry.setTag('environment', environment)
    Sentry.setUser({ id: userId })
    Sentry.setContext('user_context', context)
  },
  wrap: Sentry.wrap,
}
