import {
  countsAsOn,
  getRTCEnabledStatus,
  RemoteConfig,
  toRecord,
  useRemoteConfig,
  type ValueOf,
} from '@/core/config/RemoteConfig'
import { host } from '@/core/host/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { isNumeric } from '@/core/utils/parsing'
import type { ExcludedFilters } from '../data/filters'

const {
  orvantaConfig,
  android_app_configuration,
  is_vlp_masthead_enabled,
  is_vlp_addon_enabled,
  excluded_filter,
} = RemoteConfig.keys

/** The Android host offers member prices from one of its builds on. */
function isOrvantaEnabled(valueOf: ValueOf) {
  if (host.platform === 'ios') return countsAsOn(orvantaConfig, valueOf(orvantaConfig))
  const firstBuild = toRecord(valueOf(android_app_configuration))?.flag_feature_orvanta_plp_adoption
  return isNumeric(firstBuild) && Number(getPlatformValues().getValue('buildVersion')) >= Number(firstBuild)
}

const readSwitches = (valueOf: ValueOf) => ({
  isOrvantaEnabled: isOrvantaEnabled(valueOf),
  isMastHeadEnabled: countsAsOn(is_vlp_masthead_enabled, valueOf(is_vlp_masthead_enabled)),
  isVLPAddonEnabled: countsAsOn(is_vlp_addon_enabled, valueOf(is_vlp_addon_enabled)),
  isVAJourneyEnabled: getRTCEnabledStatus(),
  excludedFilter: toRecord(valueOf(excluded_filter)) as ExcludedFilters | undefined,
})

const delivered = [
  orvantaConfig,
  android_app_configuration,
  is_vlp_masthead_enabled,
  is_vlp_addon_enabled,
  excluded_filter,
]

export const useListingSwitches = () => useRemoteConfig(delivered, readSwitches)
