import { countsAsOn, RemoteConfig, toRecord, useRemoteConfig } from '@/core/config/RemoteConfig'
import type { FooterData } from '@/shop/listing/footer'

const {
  is_vlp_addon_enabled,
  is_VLP_size_filter_enabled,
  is_grouped_collections_filters_enabled,
  is_gc_full_bleed_masthead_enabled,
  vlp_masthead_with_video,
  test_config,
} = RemoteConfig.keys

const switches = {
  isAddonEnabled: is_vlp_addon_enabled,
  areSizesEnabled: is_VLP_size_filter_enabled,
  areCollectionFiltersEnabled: is_grouped_collections_filters_enabled,
  isCollectionMastheadEnabled: is_gc_full_bleed_masthead_enabled,
  isMastheadVideoEnabled: vlp_masthead_with_video,
}

type IsOn = Record<keyof typeof switches, boolean>

export type Switches = ReturnType<typeof useSwitches>

/** What remote configuration says about the page, as soon as the host has it. */
export const useSwitches = () =>
  useRemoteConfig([...Object.values(switches), test_config], (valueOf) => ({
    ...(Object.fromEntries(
      Object.entries(switches).map(([name, key]) => [name, countsAsOn(key, valueOf(key))]),
    ) as IsOn),
    footer: toRecord(valueOf(test_config))?.rmlp_footer_data as FooterData | undefined,
  }))
