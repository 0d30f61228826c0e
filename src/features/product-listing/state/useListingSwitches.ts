import { useState } from 'react'
import { getRTCEnabledStatus, RemoteConfig } from '@/core/config/RemoteConfig'
import { host } from '@/core/host/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import type { ExcludedFilters } from '../data/filters'

const { keys, isOn, getRecord } = RemoteConfig

/** The Android host offers member prices from one of its builds on. */
function isOrvantaEnabled() {
  if (host.platform === 'ios') return isOn(keys.orvantaConfig)
  const firstBuild = getRecord(keys.android_app_configuration)?.flag_feature_orvanta_plp_adoption
  return Number(getPlatformValues().getValue('buildVersion')) >= Number(firstBuild)
}

const readSwitches = () => ({
  isOrvantaEnabled: isOrvantaEnabled(),
  isMastHeadEnabled: isOn(keys.is_vlp_masthead_enabled),
  isVLPAddonEnabled: isOn(keys.is_vlp_addon_enabled),
  isVAJourneyEnabled: getRTCEnabledStatus(),
  excludedFilter: getRecord(keys.excluded_filter) as ExcludedFilters | undefined,
})

/** What is switched on for the listing, as it was when the page opened. */
export const useListingSwitches = () => useState(readSwitches)[0]
