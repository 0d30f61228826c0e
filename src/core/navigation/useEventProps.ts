import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { use } from 'react'
import type { Params } from '../host/types'

const useRouteEventProps = () => {
  const params = use(NavigationRouteContext)?.params as { eventProps?: Params } | undefined
  return params?.eventProps
}

/** What the navigating page wants laid over this page's events. */
export function useEventProps(): Params {
  const { source: _source, ...properties } = useRouteEventProps() ?? {}
  return properties
}

export const useEventSource = () => useRouteEventProps()?.source as string | undefined

/** For a page that goes on to show something else than it was opened for. */
export function useDropEventProps() {
  const navigation = use(NavigationContext)
  return () => navigation?.setParams({ eventProps: undefined })
}
