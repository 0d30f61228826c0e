import { getPlatformValues } from '@/core/launch/PlatformValues'
import { objectToQueryString } from '@/core/requests/queryString'
import { fetchAccepted } from '@/core/requests/requestResult'
import type { Amount, Delivery, ListingVariant } from '@/shop/product/records'

/** A product that is often bought with another one, as the service describes it. */
export type FBTItem = Delivery & {
  variantId?: string
  merchandiseName?: string
  media?: { thumbnail?: { url?: string } }
  discountedPrice?: Amount
  basePrice?: Amount
  discountPercentage?: Amount
  netWeight?: { value?: { min?: number }; uom?: string }
  servingCapacity?: { min?: number }
  uom?: string
}

/** Its weight, or else how many pieces it has. */
export function getProductCountWeightLable({ netWeight, servingCapacity, uom = '' }: FBTItem) {
  if (netWeight?.value?.min && netWeight.uom) return `${netWeight.value.min} ${netWeight.uom}`
  return servingCapacity?.min ? `${servingCapacity.min} ${uom.toLowerCase()}`.trim() : ''
}

const toVariant = ({ media, netWeight, servingCapacity, uom, ...product }: FBTItem): ListingVariant => ({
  ...product,
  media: { thumbnail: media?.thumbnail?.url },
  weightAndPieces: {
    displayWeight: { value: getProductCountWeightLable({ netWeight, servingCapacity, uom }) },
    serves: servingCapacity?.min,
  },
})

export async function fetchFBT(productId: string): Promise<ListingVariant[]> {
  const { hubId } = getPlatformValues().getAllValues()
  const path = `/products/fbt/v3?${objectToQueryString({ hub_id: hubId, product_ids: productId })}`
  const answer: { data?: FBTItem[] } = await fetchAccepted({ service: 'L2', path })
  return (answer.data ?? []).map(toVariant)
}
