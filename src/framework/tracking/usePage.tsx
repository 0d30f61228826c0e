import { type ReactNode, useEffect, useState } from 'react'
import { AnalyticsContext, useAnalyticsContext } from './AnalyticsContext'
import { PageAnalyticsObject } from './objects/PageAnalyticsObject'
import { Screen } from './useScreen'

type PageAnalyticsOptions = { blockPageViewEvent?: boolean }

type PageAnalytics = Pick<
  PageAnalyticsObject,
  'customEvent' | 'resetTransactionId' | 'updateBaseContext' | 'replaceBaseContext'
>

type PageDescription<Props, Variant> = {
  pageName: string
  pageProps: Props
  /** Picks the variant of the screen. */
  decider: (given: { props: Props }) => Variant
  screenFactory: (given: { value: Variant; props: Props }) => ReactNode
  options?: PageAnalyticsOptions
}

/** Builds a framework page: counts its view and shows the screen that the decider picks. */
export function usePage<Props, Variant>({
  pageName,
  pageProps,
  decider,
  screenFactory,
  options,
}: PageDescription<Props, Variant>) {
  const { pageAnalytics } = usePageAnalytics({ pageName, pageAnalyticsOptions: options })
  const value = decider({ props: pageProps })
  const renderScreen = () => <Screen>{screenFactory({ value, props: pageProps })}</Screen>
  return { renderScreen, pageAnalytics }
}

export function usePageAnalytics({
  pageName,
  pageAnalyticsOptions,
}: {
  pageName: string
  pageAnalyticsOptions?: PageAnalyticsOptions
}): { pageAnalytics: PageAnalytics } {
  const page = useAnalyticsContext(PageAnalyticsObject)
  const [isViewBlocked] = useState(pageAnalyticsOptions?.blockPageViewEvent ?? false)
  page.setPageName(pageName)
  useEffect(() => {
    if (!isViewBlocked) page.sendPageViewEvent()
  }, [page, isViewBlocked])
  return { pageAnalytics: page }
}

export function Page({ children }: { children: ReactNode }) {
  const [page] = useState(() => new PageAnalyticsObject())
  return <AnalyticsContext value={page}>{children}</AnalyticsContext>
}
