import type { ComponentType } from 'react'
import { type ScreenName, ScreenNames } from '@/core/navigation/ScreenNames'
import { PlpContainer } from '@/features/product-listing/PlpContainer'
import { AllCategoriesPage } from '@/features/product-listing/categories/AllCategoriesPage'
import { isNewFrameworkPage, withFrameworkPage } from '@/framework/tracking/withFrameworkPage'
import { placeholder } from './pages/placeholder'

type Route = { name: ScreenName; component: ComponentType<any> }

const pages: Route[] = [
  { name: ScreenNames.orderHistoryScreen, component: placeholder('OrderHistory') },
  { name: ScreenNames.plpScreen, component: PlpContainer },
  { name: ScreenNames.rmListingScreen, component: placeholder('RmListing') },
  { name: ScreenNames.orderTrackingScreen, component: placeholder('OrderTracking') },
  { name: ScreenNames.allCategoriesPage, component: AllCategoriesPage },
  { name: ScreenNames.search, component: placeholder('Search') },
  { name: ScreenNames.onboardingScreen, component: placeholder('OnboardingScreen') },
  { name: ScreenNames.loginScreen, component: placeholder('LoginScreen') },
  { name: ScreenNames.otpScreen, component: placeholder('OtpScreen') },
  { name: ScreenNames.pdpPage, component: placeholder('Productpage') },
  { name: ScreenNames.cartPage, component: placeholder('cartPage') },
]

/** The pages of the in-app stack. The first one opens where a launch names none of them. */
export const routes: Route[] = pages.map(({ name, component }) => ({
  name,
  component: isNewFrameworkPage(name) ? withFrameworkPage({ pageComponent: component }) : component,
}))
