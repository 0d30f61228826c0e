import { settings } from '../settings'
import { androidCheckout } from './checkout'
import { NativePage } from './NativePage'
import { answerOf, caller, sharedOperations, strictCaller } from './shared'
import type { Host, HostBridge } from './types'

export function androidHost(bridge: HostBridge): Host {
  const activity = caller(bridge, 'ActivityStarterModule')
  const util = caller(bridge, 'UtilModule')
  const previousPage = caller(bridge, 'PreviousPageModule')
  const config = caller(bridge, 'RemoteConfigModule')
  const shared = sharedOperations(bridge, previousPage, config)

  const setPreviousPage = (source: string, sourceInfo: string) => {
    previousPage('setPreviousPageSource', source)
    previousPage('setPreviousPageSourceInfo', sourceInfo)
  }

  return {
    ...shared,
    platform: 'android',
    checkout: androidCheckout(util, activity, strictCaller(bridge, 'ActivityStarterModule')),

    openScreen: ({ page, params = {} }) => {
      if (page) activity('openActivity', page, { ...params })
    },
    closeScreen: () => activity(settings.host.androidCloseOperation),
    openLogin: async () => util('goToLogin'),
    finishSignIn: ({ params }) => activity('openActivity', NativePage.locationActivity, params),
    signInWithTruecaller: async () => caller(bridge, 'TruecallerAuthModule')('authenticate'),
    awaitCodeMessage: () => util('initializeSmsClient'),
    closeHomeSheet({ isHomeRefreshed }) {
      if (isHomeRefreshed) activity('refreshHomePage')
      activity('finishActivity')
    },
    closeFreeGift: () => activity(settings.host.androidCloseOperation),
    openWalletExplainer: (address) => activity('openWebViewActivity', address),
    // Its screen expects a record with these fields, and needs nothing in them.
    openTransactionHistory: () =>
      activity('openActivity', 'TRANSACTION_ACTIVITY', {
        productId: '',
        categoryId: 0,
        previousBalance: '',
        deeplink: '',
      }),
    openAddMoney: (balance) => activity('navigateToAddMoney', balance),
    openCategory: async ({ positional }) => activity('allCategoriesNavigation', ...positional),
    reloadNativeCart: () => {},
    openDeepLink: (link) => activity('openScreenFromDeeplink', link),
    openCampaign: (name) => activity('openCampaignBottomSheet', name, false),
    openSurvey: ({ surveyId, ingress, survey }) => activity('openNPSFragment', surveyId, ingress, survey),

    haptic: (type) => util('triggerHapticFeedback', type),
    getCustomerId: () => caller(bridge, 'SharedPreferencesModule')('getCustomerId'),
    getCustomerAndGuestId: () => Promise.all([util('getCustomerId'), util('getGuestId')]),
    getHubId: () => answerOf(util('getHubId')),
    getKmlId: () => answerOf(util('getkmlId')),
    putString: (key, value) => caller(bridge, 'KeyValueStorageModule')('putString', key, value),

    getMembershipStatus: async () => util('getOrvantaStatus'),
    setMembershipStatus: (isMember) => util('setOrvantaStatus', isMember),

    getConfigTextNow: (key) => config('getConfigValueInSync', key),

    getPreviousPage: () =>
      Promise.all([previousPage('getPreviousPageSource'), previousPage('getPreviousPageSourceInfo')]),
    setPreviousPage,
    registerPage: (name, info) => setPreviousPage(name, info || 'NA'),

    getCommonEventAttributes: () => caller(bridge, 'EventCore')('getCommonEventAttributes'),
    getEventSecToken: () => util('getEventSecToken'),
    saveAddedProductInfo: (info) => caller(bridge, 'AddToCartSourceModule')('saveAddedProductInfo', info),
  }
}
