import { iosCheckout } from './checkout'
import { settings } from '../settings'
import { answerOf, caller, sharedOperations, strictCaller } from './shared'
import type { Host, HostBridge } from './types'

export function iosHost(bridge: HostBridge): Host {
  const navigation = caller(bridge, 'RNNavigationModuleIOS')
  const helper = caller(bridge, 'RNHelperModuleIOS')

  return {
    ...sharedOperations(bridge, helper, helper),
    platform: 'ios',
    checkout: iosCheckout(helper, strictCaller(bridge, 'RNHelperModuleIOS')),

    openScreen: ({ query }) => {
      if (query) navigation('goToPage', query, {})
    },
    closeScreen: () => navigation('goBack'),
    openLogin: async () => navigation('goToLogin'),
    finishSignIn: ({ login }) => helper('userLoginInfo', login),
    signInWithTruecaller: async () => undefined,
    awaitCodeMessage: () => {},
    closeHomeSheet({ identifier, isHomeRefreshed }) {
      helper('dismissOrPopRNVC', identifier)
      if (isHomeRefreshed) helper('refreshHome')
    },
    closeFreeGift: (opening) => helper('dismissSampling', opening),
    openWalletExplainer: (address) => helper('howBrenmarCashWorks', address),
    openTransactionHistory: () => helper('goToTxnHistory'),
    openAddMoney: (balance) => caller(bridge, settings.host.iosAddMoneyModule)('addMoney', balance),
    openCategory: async ({ query }) => navigation('goToPage', query, {}),
    reloadNativeCart: () => helper('reloadNativeCart'),
    openDeepLink: (link) => navigation('goToPage', link, {}),
    openCampaign: (name) => helper('rnshowCampaignBottomDrawer', name, false),
    openSurvey: ({ surveyId, ingress, question }) =>
      helper('openNpsNudge', { surveyId, ingress, sliderData: question }),

    haptic: (type) => helper('haptic', type),
    getCustomerId: () => helper('getCustomerId'),
    getCustomerAndGuestId: () => Promise.all([helper('getCustomerId'), helper('getGuestId')]),
    getHubId: () => answerOf(helper('getHubId')),
    getKmlId: () => answerOf(helper('getkmlId')),
    putString: () => {},

    getMembershipStatus: async () => helper('getOrvantaStatus'),
    setMembershipStatus: (isMember) => helper('setOrvantaStatus', isMember),

    getConfigTextNow: (key) => helper('getConfigStringValueInSync', key),

    getPreviousPage: () =>
      Promise.all([helper('getPreviousPageSource'), helper('getPreviousPageSourceInfo')]),
    setPreviousPage: (source, sourceInfo) => helper('registerPreviousScreen', source, sourceInfo),
    registerPage: (name, info) => helper('registerPreviousScreen', name, info),

    getCommonEventAttributes: () => helper('getCommonEventAttributes'),
    getEventSecToken: () => helper('getEventSecToken'),
    saveAddedProductInfo: (info) => helper('saveAddedProductInfo', info),
  }
}
