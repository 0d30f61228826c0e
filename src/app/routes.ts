import type { ComponentType } from 'react'
import { type ScreenName, ScreenNames } from '@/core/navigation/ScreenNames'
import { PlpContainer } from '@/features/product-listing/PlpContainer'
import { AllCategoriesPage } from '@/features/product-listing/categories/AllCategoriesPage'
import { isNewFrameworkPage, withFrameworkPage } from '@/framework/tracking/withFrameworkPage'
import { placeholder } from './pages/placeholder'

/** A page loads when it is first opened. */
type Route = { name: ScreenName; getComponent: () => ComponentType<any> }

const pages: Route[] = [
  { name: ScreenNames.orderHistoryScreen, getComponent: () => placeholder('OrderHistory') },
  { name: ScreenNames.plpScreen, getComponent: () => PlpContainer },
  { name: ScreenNames.rmListingScreen, getComponent: () => placeholder('RmListing') },
  { name: ScreenNames.orderTrackingScreen, getComponent: () => placeholder('OrderTracking') },
  { name: ScreenNames.allCategoriesPage, getComponent: () => AllCategoriesPage },
  { name: ScreenNames.search, getComponent: () => placeholder('Search') },
  { name: ScreenNames.onboardingScreen, getComponent: () => placeholder('OnboardingScreen') },
  { name: ScreenNames.loginScreen, getComponent: () => placeholder('LoginScreen') },
  { name: ScreenNames.otpScreen, getComponent: () => placeholder('OtpScreen') },
  { name: ScreenNames.pdpPage, getComponent: () => placeholder('Productpage') },
  { name: ScreenNames.cartPage, getComponent: () => placeholder('cartPage') },
]

function loadedOnce({ name, getComponent }: Route): Route {
  let component: ComponentType<any> | undefined
  const load = () =>
    isNewFrameworkPage(name) ? withFrameworkPage({ pageComponent: getComponent() }) : getComponent()
  return { name, getComponent: () => (component ??= load()) }
}

/** The pages of the in-app stack. The first one opens where a launch names none of them. */
export const routes = pages.map(loadedOnce)
