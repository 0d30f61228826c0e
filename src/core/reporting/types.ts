import type { ComponentType } from 'react'

export type CrashReport = {
  errors: { type: string }[]
  addMetadata(section: string, data: Record<string, unknown>): void
}

type NavigationIntegration = { registerNavigationContainer(container: unknown): void }

/** The outside services that watch the running pages: crash reports and performance traces. */
export type Reporter = {
  navigationIntegration: NavigationIntegration
  init(options: {
    address: string | undefined
    navigationIntegration: NavigationIntegration
    overrides: Record<string, unknown>
    filterReport(report: CrashReport): boolean
  }): void
  notify(error: unknown): void
  setCodeBundleId(id: string): void
  identify(identity: {
    environment: string
    userId: string | undefined
    context: Record<string, unknown>
  }): void
  wrap<Props extends Record<string, unknown>>(root: ComponentType<Props>): ComponentType<Props>
}
