import { createContext, use } from 'react'
import type { BaseAnalytics } from './objects/BaseAnalytics'

/** The nearest page, screen, container or item around a component. */
export const AnalyticsContext = createContext<BaseAnalytics | null>(null)

export function useAnalyticsContext<Kind extends BaseAnalytics>(
  ...kinds: (abstract new (...args: any[]) => Kind)[]
): Kind {
  const nearest = use(AnalyticsContext)
  if (!kinds.some((kind) => nearest instanceof kind)) {
    throw new Error('No Analytics Object Holder Instance found ')
  }
  return nearest as Kind
}
