import { type RefObject, useEffect, useEffectEvent } from 'react'
import { host } from '../host/host'
import { getPlatformValues } from '../launch/PlatformValues'
import { useOnFront } from '../screens/useOnFront'

type PreviousPage = { source: string; sourceInfo?: string }

/** The page that the host reports as the source of the screen opened next. */
export const PreviousPageAndSourceModule = {
  getPreviousSourceAndSourceInfo: () => host.getPreviousPage(),

  setPreviousPageAndPageSource({ source, sourceInfo }: PreviousPage) {
    host.setPreviousPage(source, sourceInfo || 'NA')
  },
}

/** For a page that opens on top of this one: it reads its source from the launch values, host screens ask the host. */
export function leaveFrom(source: string, sourceInfo: string) {
  const values = getPlatformValues()
  values.setValue({
    ...values.getAllValues(),
    previousPageSource: source,
    previousPageSourceInfo: sourceInfo,
  })
  PreviousPageAndSourceModule.setPreviousPageAndPageSource({ source, sourceInfo })
}

export const PageRegisterService = {
  register: (pageName: string, info?: string) => host.registerPage(pageName, info),
}

export function useRegisterPage({ pageName, extraData }: { pageName: string; extraData?: string }) {
  const register = useEffectEvent(() => PageRegisterService.register(pageName, extraData))
  useEffect(() => void register(), [])
}

type Revisited = { pageName: string; sourceInfoRef: RefObject<unknown> }

/** Keeps the host's previous page pointing at this page whenever the customer comes back to it. */
export const useScreenRevisitSourceUpdate = ({ pageName, sourceInfoRef }: Revisited) =>
  useOnFront(() => {
    const info = sourceInfoRef.current
    PageRegisterService.register(pageName, info == null ? undefined : String(info))
  })
