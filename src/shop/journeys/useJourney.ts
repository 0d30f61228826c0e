import { NavigationRouteContext } from '@react-navigation/native'
import { use } from 'react'

/** The journey that the current route was opened for. */
export const useJourney = () =>
  (use(NavigationRouteContext)?.params as { journey?: string } | undefined)?.journey
