import { lazy } from 'react'
import { View } from 'react-native'
import { Toast } from '@/components/toast/Toast'
import { host } from '@/core/host/host'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { Page } from '@/framework/tracking/usePage'
import { AppNavigation } from './AppNavigation'
import { _legacyEvents } from './legacyEvents'
import { HomeBottomSheetPage } from '@/pages/home-bottom-sheet/HomeBottomSheetPage'

const WalletPage = lazy(() => import('@/pages/wallet/WalletPage'))
const ComplimentaryProductPage = lazy(
  () => import('@/views/ComplimentaryProductPage/ComplimentaryProductPage'),
)

/** The page that a launch asks for. Any name that no page of its own has opens the in-app stack. */
export function getPage({ pageName, ...launch }: LaunchProperties) {
  switch (pageName) {
    case 'BrenmarWallet':
      return host.platform === 'ios' && launch.page === 'sampling' ? (
        freeGiftPage(launch)
      ) : (
        <WalletPage {...launch} analytics={_legacyEvents(launch)().analytics} />
      )
    case 'sampling':
    case 'giveawaySelectionPage':
      return freeGiftPage(launch)
    case 'BottomSheet':
      return (
        <Page>
          <HomeBottomSheetPage {...launch} />
        </Page>
      )
    case 'Blank':
      return <View />
    default:
      return (
        <>
          <AppNavigation initialProps={{ ...launch, pageName }} />
          <Toast />
        </>
      )
  }
}

const freeGiftPage = (launch: LaunchProperties) => (
  <ComplimentaryProductPage
    APP_DATA={launch.data}
    eventBusAnalytics={_legacyEvents(launch)().eventBusAnalytics}
    previousPageSource={launch.previousPageSource}
    identifier={launch.identifier}
  />
)
