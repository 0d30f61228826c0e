import type { ComponentType } from 'react'
import { type ScreenName, ScreenNames } from '@/core/navigation/ScreenNames'
import { Page } from './usePage'

const frameworkPages: string[] = [
  ScreenNames.cartPage,
  ScreenNames.bottomSheet,
  ScreenNames.pdpPage,
  ScreenNames.search,
] satisfies ScreenName[]

export const isNewFrameworkPage = (routeName: string) => frameworkPages.includes(routeName)

export function withFrameworkPage<Props extends object>({
  pageComponent: PageComponent,
}: {
  pageComponent: ComponentType<Props>
}) {
  return function PageFCComponent(props: Props) {
    return (
      <Page>
        <PageComponent {...props} />
      </Page>
    )
  }
}
