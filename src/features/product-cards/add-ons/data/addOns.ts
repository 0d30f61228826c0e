import { getPlatformValues } from '@/core/launch/PlatformValues'
import { newFetchWrapper } from '@/core/requests/newFetchWrapper'
import { objectToQueryString } from '@/core/requests/queryString'
import { withoutNulls } from '@/core/utils/parsing'
import type { VariantAssociation, AssociatedVariantGroup } from '@/shop/product/records'

type AddOnsAnswer = { data?: { associationData?: VariantAssociation[] } }

export async function getAddOns(variantId: string): Promise<AddOnsAnswer | undefined> {
  const { hubId, kmlId } = getPlatformValues().getAllValues()
  const query = objectToQueryString({ hub_id: hubId, kml_id: kmlId, product_id: variantId })
  const path = `/api/v2/variant/association?${query}`
  return withoutNulls(await newFetchWrapper({ service: 'DiscoveryBFF', path }))
}

export const WidgetType = {
  list: 'List(L1)',
  carouselSmall: 'Carousel-Small(L3)',
  carouselLarge: 'Carousel-Large(L2)',
} as const

type AddonLayoutEntry = { assocId?: string | number; layout?: string; associationTitle?: string }

/** The shop's choice of what to offer after which product, by the product's id. */
export type AddonLayoutConfig = {
  data?: Record<string, { associations?: AddonLayoutEntry[] } | undefined>
}

export type OfferedAssociation = {
  associatedData: AddonLayoutEntry
  associatedVariant: AssociatedVariantGroup[]
}

/** The associations that the shop has a layout for. The others are not offered. */
export const admitted = (associations: VariantAssociation[], { data }: AddonLayoutConfig) =>
  associations.flatMap(({ primaryVariant, associationType, associatedVariant }): OfferedAssociation[] => {
    const entries = data?.[primaryVariant?.id ?? '']?.associations
    const entry = entries?.find(({ assocId }) => String(assocId) === String(associationType?.identifier))
    return entry ? [{ associatedData: entry, associatedVariant: associatedVariant ?? [] }] : []
  })
