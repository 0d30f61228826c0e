/*
 * Builds the native modules that the pages find on iOS, over the same memory and helpers as on
 * Android. Most operations sit together in one helper module, and values mostly keep their own
 * type instead of turning into text. Signing in is announced with a bare `true`, not with a
 * record.
 */
import type { HostModules } from '@/core/host/types'
import { settings } from '@/core/settings'
import { commonEventAttributes, type HostMemory } from './memory'
import {
  asText,
  checkoutMethods,
  currentLocation,
  customerMethods,
  deliverTo,
  forgetAddress,
  login,
  referrerMethods,
  sharedModules,
  silent,
  type Emit,
} from './sharedModules'

export function iosModules(memory: HostMemory, emit: Emit): HostModules {
  // `previousPage` is shared with the memory, so it has to be changed by its fields and not
  // replaced.
  const { config, previousPage } = memory
  return {
    ...sharedModules(memory),
    RNNavigationModuleIOS: {
      ...silent('goToPage', 'goBack'),
      ...login(memory, () => emit('onUserLoggedIn', true)),
    },
    [settings.host.iosAddMoneyModule]: silent('addMoney'),
    RNHelperModuleIOS: {
      ...customerMethods(memory),
      ...referrerMethods(memory),
      ...checkoutMethods(memory),
      ...silent('haptic', 'reloadNativeCart', 'saveAddedProductInfo', 'openAddAddressPage'),
      ...silent('rnshowCampaignBottomDrawer', 'openNpsNudge'),
      ...silent('navigateToPaymentsScreen', 'savePostOrderSplashScreen', 'navigateToOrderStatusPage'),
      ...silent('userLoginInfo', 'howBrenmarCashWorks', 'goToTxnHistory', 'dismissSampling'),
      ...silent('dismissOrPopRNVC', 'refreshHome'),
      // The real one takes its moment too, and tells nobody when it is done.
      setDeliveryAddress: (id) => void setTimeout(() => deliverTo(memory, id), 50),
      // Changes the address at once and its promise resolves afterwards, unlike
      // `setDeliveryAddress`, which gives the caller nothing to wait for.
      updateLocationDetails: async (id) => deliverTo(memory, id),
      deleteAddress: async (id) => forgetAddress(memory, id),
      ...silent('openEditAddressPage'),
      getUserLocation: async () => currentLocation,
      getPreviousPageSource: async () => previousPage.source,
      getPreviousPageSourceInfo: async () => previousPage.info,
      // One call sets both values, where Android has a setter for each.
      registerPreviousScreen: (source, info) => {
        previousPage.source = source
        previousPage.info = info
      },
      // The value comes back as it is stored: a record stays a record, and an unknown key gives
      // undefined.
      getConfigValue: async (key) => config[key],
      getConfigValueInSync: (key) => config[key],
      // The one reader here that turns values into text, with an empty one for a switch that is
      // off.
      getConfigStringValueInSync: (key) => (config[key] === false ? '' : asText(config[key])),
      getCommonEventAttributes: () => commonEventAttributes(memory),
    },
  }
}
