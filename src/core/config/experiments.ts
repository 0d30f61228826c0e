import { host } from '../host/host'
import type { ABEntry, ABRecord } from '../launch/LaunchProperties'
import { getPlatformValues, usePlatformValues } from '../launch/PlatformValues'
import { notify } from '../reporting/notify'
import { settings } from '../settings'
import { withoutNulls } from '../utils/parsing'

export const ExperimentName = {
  onboarding_ingress_exp: 'onboarding_ingress_exp',
  dynamic_pricing: 'dynamic_pricing',
  onboarding_rollout: 'onboarding_rollout',
  FnS_GTN_v1: 'FnS_GTN_v1',
  coupon_tray_widget_experiment: 'coupon_tray_widget_experiment',
  group_cards_in_results: 'group_cards_in_results',
  Truecaller_new_onboarding_upfront_signup: 'Truecaller_new_onboarding_upfront_signup',
  VLP_Experiment: 'VLP_Experiment',
  new_cartpage_product_card: 'new_cartpage_product_card',
  rn_cartpage: 'rn_cartpage',
  VA_Discovery_Experiment: 'VA_Discovery_Experiment',
  Advance_POD_option: 'Advance_POD_option',
} as const
export type ExperimentName = keyof typeof ExperimentName

export const ExperimentConstants = {
  TEST1: 'test1',
  TEST2: 'test2',
  CONTROL: 'control',
  RN_CART: settings.inAppCartVariant,
  RN_CART_WITH_NUDGE: 'rn_cart_with_nudge',
} as const

const getABConfig = (name: ExperimentName): ABEntry | undefined =>
  getPlatformValues().getValue('ABConfig')?.[name]

const hasVariant = (name: ExperimentName, ...variants: string[]) =>
  variants.includes(getABConfig(name)?.variant ?? '')

export const ABManager = {
  getABConfig,
  isCartPageEnabled: () =>
    hasVariant('rn_cartpage', ExperimentConstants.RN_CART, ExperimentConstants.RN_CART_WITH_NUDGE),
  isCartInfoNudgeEnabled: () => hasVariant('rn_cartpage', ExperimentConstants.RN_CART_WITH_NUDGE),
  isRTCEnabled: () =>
    hasVariant('VA_Discovery_Experiment', ExperimentConstants.TEST1, ExperimentConstants.TEST2),
}

export const readEntry = (assignments: ABRecord | undefined, name: ExperimentName) =>
  assignments ? assignments[name] : {}

export const useABConfig = (name: ExperimentName): ABEntry | undefined =>
  readEntry(usePlatformValues().ABConfig, name)

function parseConfig(config: unknown) {
  try {
    return withoutNulls(JSON.parse(String(config)))
  } catch (error) {
    notify(error)
    return {}
  }
}

/** The Android host sends each experiment's configuration as JSON text, the iOS host as a record. */
export function getProcessedABValues(record: ABRecord | undefined): ABRecord | undefined {
  if (host.platform !== 'android' || !record) return record
  return Object.fromEntries(
    Object.entries(record).map(([name, entry]) =>
      entry && typeof entry === 'object' && 'config' in entry
        ? [name, { ...entry, config: parseConfig(entry.config) }]
        : [name, entry],
    ),
  )
}
