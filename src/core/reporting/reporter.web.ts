import type { Reporter } from './types'

type Watcher = { reports?: unknown[]; identity?: unknown }
const watcher = () => (globalThis as { host?: Watcher }).host

/** Nothing leaves a browser preview: reports are kept on the page, for whoever watches it. */
export const reporter: Reporter = {
  navigationIntegration: { registerNavigationContainer: () => {} },
  init: () => {},
  notify: (error) => {
    watcher()?.reports?.push(error instanceof Error ? error.message : error)
  },
  setCodeBundleId: () => {},
  identify: (identity) => {
    const watching = watcher()
    if (watching) watching.identity = identity
  },
  wrap: (root) => root,
}
