/*
 * Asks the DiscoveryBFF service for a product's associations, with the hub and kml ids read afresh
 * at each call.
 */
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { newFetchWrapper } from '@/core/requests/newFetchWrapper'
import type { VariantAssociation } from './records'

type AddOnsAnswer = { data?: { associationData?: VariantAssociation[] } }

/**
 * Keeps a value inside its own parameter: a&b goes out as a%26b.
 */
const inQuery = (value: unknown) => encodeURIComponent(String(value))

/** The products that go with a product. */
export function getAddOns(variantId: string): Promise<AddOnsAnswer | undefined> {
  const { hubId, kmlId } = getPlatformValues().getAllValues()
  const query = `hub_id=${inQuery(hubId)}&kml_id=${inQuery(kmlId)}&product_id=${inQuery(variantId)}`
  return newFetchWrapper({ service: 'DiscoveryBFF', path: `/api/v2/variant/association?${query}` })
}
