import { getPlatformValues } from '@/core/launch/PlatformValues'
import { type Opened, opensVariantListing } from './whichListing'

const everything = {
  va_discovery_enabled: 'true',
  is_vlp_v2_enabled: 'TRUE',
  is_vlp_collection_grouping_enabled: true,
}

function opens(
  route: Opened,
  { variant = 'test1', isGrouping = true, ...switches }: Record<string, any> = {},
) {
  const entry = variant && { variant, config: { isCollectionGroupingEnabled: isGrouping } }
  getPlatformValues().setValue({ ABConfig: { VLP_Experiment: entry, VA_Discovery_Experiment: entry } })
  return opensVariantListing(route, (key) => ({ ...everything, ...switches })[key])
}

const nested = { listingType: 'vlpv2' }
const collection = { listingType: 'gc' }
const cut = { pageType: 'vlpv2', vlpVersion: 'v2' }

test.each<[boolean, Opened, object]>([
  [false, {}, {}],
  [true, nested, {}],
  [true, { ...nested, vlpVersion: 'v1' }, {}],
  [false, nested, { variant: 'control' }],
  [false, nested, { variant: '' }],
  [false, nested, { is_vlp_v2_enabled: '1' }],
  [false, nested, { is_vlp_v2_enabled: undefined }],
  [false, { ...nested, journey: 'rtc' }, { va_discovery_enabled: 'false' }],
  [true, { ...nested, journey: 'rtc' }, { is_vlp_v2_enabled: 'false' }],
  [true, { ...nested, journey: 'rm' }, { va_discovery_enabled: 'false' }],
  [false, { ...nested, journey: 'fns' }, {}],
  [true, cut, {}],
  [false, { ...cut, vlpVersion: undefined }, {}],
  [true, collection, {}],
  [false, collection, { isGrouping: false }],
  [false, collection, { is_vlp_collection_grouping_enabled: 'false' }],
  [true, { ...collection, pageType: 'vlpv2' }, { isGrouping: false }],
])('sections: %s, for a route with %j and settings %j', (expected, route, settings) => {
  expect(opens(route, settings)).toBe(expected)
})
