export const ScreenNames = {
  orderHistoryScreen: 'OrderHistory',
  plpScreen: 'ProductListing',
  rmListingScreen: 'RmListing',
  orderTrackingScreen: 'OrderTracking',
  allCategoriesPage: 'AllCategoriesPage',
  search: 'Search',
  onboardingScreen: 'OnboardingScreen',
  otpScreen: 'OtpScreen',
  loginScreen: 'LoginScreen',
  bottomSheet: 'BottomSheet',
  pdpPage: 'Productpage',
  cartPage: 'cartPage',
} as const
export type ScreenName = (typeof ScreenNames)[keyof typeof ScreenNames]
