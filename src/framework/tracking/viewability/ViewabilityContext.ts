import { createContext, use } from 'react'
import type { TrackedRow } from './TrackedRow'

/** The row of a tracked list around a component. */
export const ViewabilityContext = createContext<TrackedRow | undefined>(undefined)
export const useViewabilityContext = () => use(ViewabilityContext)
