/*
 * Builds the native modules that the pages find on Android, all working on one shared memory.
 * Shared modules come first, then those with Android's own names and shapes. Operations that only
 * lead elsewhere are silent here; `follow` later offers working ones for several of them.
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

export function androidModules(memory: HostMemory, emit: Emit): HostModules {
  // Both are references into the memory. Change `previousPage` by its fields, as the setters below
  // do; a new object in its place would not be seen here. `customerId` is read from `memory` each
  // time, since signing in replaces it.
  const { config, previousPage } = memory
  // A module named below replaces a shared one of the same name as a whole, so its methods aren't
  // merged.
  return {
    ...sharedModules(memory),
    ActivityStarterModule: silent(
      'openActivity',
      'allCategoriesNavigation',
      'openScreenFromDeeplink',
      'openCampaignBottomSheet',
      'openNPSFragment',
      'openWebViewActivity',
      'navigateToAddMoney',
      'refreshHomePage',
      'finishActivity',
      settings.host.androidCloseOperation,
    ),
    UtilModule: {
      ...customerMethods(memory),
      ...checkoutMethods(memory),
      ...silent('triggerHapticFeedback', 'setCheckoutData', 'initializeSmsClient'),
      postAddressDelete: async (id) => forgetAddress(memory, id),
      saveAddressDetails: async ({ addressId }) => deliverTo(memory, addressId),
      // Android answers with JSON text where iOS hands over the object itself.
      fetchCurrentAddress: async () => JSON.stringify(currentLocation),
      ...login(memory, () => emit('onUserLoggedIn', { is_logged_in: true })),
    },
    TruecallerAuthModule: {
      // A browser has no such service, so that customers there sign in by phone.
      authenticate: async () => {
        // The event goes out before the promise rejects, so listeners hear of it even if the
        // caller ignores the failure.
        emit('TrueCallerBottomSheetInteractionDone', { ApiCallInitiated: false })
        throw new Error()
      },
    },
    SharedPreferencesModule: { getCustomerId: () => memory.customerId },
    PreviousPageModule: {
      ...referrerMethods(memory),
      getPreviousPageSource: async () => previousPage.source,
      getPreviousPageSourceInfo: async () => previousPage.info,
      setPreviousPageSource: (source) => {
        previousPage.source = source
      },
      setPreviousPageSourceInfo: (info) => {
        previousPage.info = info
      },
    },
    RemoteConfigModule: {
      // A switch that is off arrives as the text "false" here, but as an empty text from the
      // synchronous reader below.
      getConfigValue: async (key) => asText(config[key]),
      // Some readers ask only whether there is a text, so a switch that is off must be an empty one.
      getConfigValueInSync: (key) => (config[key] === false ? '' : asText(config[key])),
    },
    EventCore: { getCommonEventAttributes: () => commonEventAttributes(memory) },
    AddToCartSourceModule: silent('saveAddedProductInfo'),
    KeyValueStorageModule: {
      putString: (key, value) => {
        memory.stored[key] = value
      },
    },
  }
}
