import { countsAsOn, RemoteConfig } from '@/core/config/RemoteConfig'
import type { VLPExperiment } from '@/features/section-list/data/experiment'
import { readExperiment } from '@/shop/journeys/journeyExperiments'
import { Journey, ListingType } from '@/shop/journeys/journeys'

const { va_discovery_enabled, is_vlp_v2_enabled, is_vlp_collection_grouping_enabled } = RemoteConfig.keys

export const listingSwitches = [va_discovery_enabled, is_vlp_v2_enabled, is_vlp_collection_grouping_enabled]

export type Opened = { listingType?: string; pageType?: string; vlpVersion?: string; journey?: string }

const variants: (string | undefined)[] = ['test1', 'test2', 'test3']

/** Whether the sizes and cuts that a route leads to are listed in sections. */
export function opensVariantListing(
  { listingType, pageType, vlpVersion, journey }: Opened,
  valueOf: (key: string) => unknown = RemoteConfig.getValueInSync,
) {
  const isOn = (key: string) => countsAsOn(key, valueOf(key))
  const { variant, config } = readExperiment<VLPExperiment>(journey)
  const isAllowed =
    variants.includes(variant) && isOn(journey === Journey.RTC ? va_discovery_enabled : is_vlp_v2_enabled)

  const isCollection = listingType === ListingType.gc
  const isNested = listingType === ListingType.vlpv2
  const isGrouped =
    isCollection && config.isCollectionGroupingEnabled === true && isOn(is_vlp_collection_grouping_enabled)
  const isAskedFor = pageType === 'vlpv2' && (isCollection || vlpVersion === 'v2')
  return isAllowed && (isNested || isGrouped || isAskedFor)
}
