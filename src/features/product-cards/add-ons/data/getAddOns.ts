import { getPlatformValues } from '@/core/launch/PlatformValues'
import { newFetchWrapper } from '@/core/requests/newFetchWrapper'
import { objectToQueryString } from '@/core/requests/queryString'
import { withoutNulls } from '@/core/utils/parsing'
import type { VariantAssociation } from '@/shop/product/records'

type AddOnsAnswer = { data?: { associationData?: VariantAssociation[] } }

/** The products that go with a product. */
export async function getAddOns(variantId: string): Promise<AddOnsAnswer | undefined> {
  const { hubId, kmlId } = getPlatformValues().getAllValues()
  const query = objectToQueryString({ hub_id: hubId, kml_id: kmlId, product_id: variantId })
  const path = `/api/v2/variant/association?${query}`
  return withoutNulls(await newFetchWrapper({ service: 'DiscoveryBFF', path }))
}
