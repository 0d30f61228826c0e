import type { QueryClient } from '@tanstack/react-query'
import type { ComponentType } from 'react'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { type ScreenName, ScreenNames } from '@/core/navigation/ScreenNames'
import { OrderHistory } from '@/features/orders/history/OrderHistory'
import { OrderTrackingPage } from '@/features/orders/tracking/OrderTrackingPage'
import { CheckoutPage } from '@/framework/containers/checkout/CheckoutPage'
import { categoryQuery } from '@/shop/categories/categoryTree'
import { SLP } from '@/features/rm/SLP'
import { AllCategoriesPage } from '@/features/product-listing/categories/AllCategoriesPage'
import { LoginPage } from '@/pages/loginpage/LoginPage'
import { OnboardingScreen } from '@/pages/onboarding/OnboardingScreen'
import { OtpScreen } from '@/pages/otp/OtpScreen'
import { SearchPage } from '@/features/search/SearchPage'
import { PDPPage } from '@/features/product-page/PDPPage'
import { productQuery } from '@/features/product-page/state/usePdp'
import { isNewFrameworkPage, withFrameworkPage } from '@/framework/tracking/withFrameworkPage'
import { PLPPage } from './PLPPage'
import { type Opened, opensVariantListing } from './whichListing'

/** A page loads when it is first opened. */
type Route = {
  name: ScreenName
  getComponent: () => ComponentType<any>
  /** Asks for what the page waits for, while the page itself is still being drawn. */
  prefetch?: (queryClient: QueryClient, params: LaunchProperties, opening: string) => void
}

const pages: Route[] = [
  { name: ScreenNames.orderHistoryScreen, getComponent: () => OrderHistory },
  {
    name: ScreenNames.plpScreen,
    getComponent: () => PLPPage,
    prefetch(queryClient, params) {
      if (!opensVariantListing(params as Opened)) void queryClient.prefetchQuery(categoryQuery())
    },
  },
  { name: ScreenNames.rmListingScreen, getComponent: () => SLP },
  { name: ScreenNames.orderTrackingScreen, getComponent: () => OrderTrackingPage },
  { name: ScreenNames.allCategoriesPage, getComponent: () => AllCategoriesPage },
  { name: ScreenNames.search, getComponent: () => SearchPage },
  { name: ScreenNames.onboardingScreen, getComponent: () => OnboardingScreen },
  { name: ScreenNames.loginScreen, getComponent: () => LoginPage },
  { name: ScreenNames.otpScreen, getComponent: () => OtpScreen },
  {
    name: ScreenNames.pdpPage,
    getComponent: () => PDPPage,
    prefetch(queryClient, { productId }, opening) {
      void queryClient.prefetchQuery(productQuery(String(productId ?? ''), opening))
    },
  },
  { name: ScreenNames.cartPage, getComponent: () => CheckoutPage },
]

function loadedOnce(route: Route): Route {
  const { name, getComponent } = route
  let component: ComponentType<any> | undefined
  const load = () =>
    isNewFrameworkPage(name) ? withFrameworkPage({ pageComponent: getComponent() }) : getComponent()
  return { ...route, getComponent: () => (component ??= load()) }
}

/** The pages of the in-app stack. The first one opens where a launch names none of them. */
export const routes = pages.map(loadedOnce)
