import { listingSourceInfo } from '@/framework/click-stream/listingEvents'
import { useEventProps } from '@/core/navigation/useEventProps'
import { stripRow } from '../add-ons/AddonRegister'
import { useAddOnOffer } from '../add-ons/useAddOnOffer'
import { cardEvents } from '../analytics/cardEvents'
import { saveAddedProductInfo } from '@/shop/cart/saveAddedProductInfo'
import type { ListingItem, ListingVariant } from '@/shop/product/records'
import { useCardOperations } from './useCardOperations'

/** Where in the listing a card stands. */
export type CardPlace = {
  index: number
  /** The group that the card belongs to, and its place in there. */
  groupDetails?: ListingItem
  secondaryIndex?: number
}

export function useVariantCard(data: ListingVariant, place: CardPlace) {
  const eventProps = useEventProps()
  const row = stripRow(data, place.groupDetails)
  const offerAddOns = useAddOnOffer(row)
  return useCardOperations(data, {
    row,
    onAdded(quantity) {
      tellHost(data, place)
      cardEvents.added(data, quantity, eventProps)
      void offerAddOns(data, quantity)
    },
  })
}

const tellHost = (
  { variantId = '', hasAddOns }: ListingVariant,
  { index, secondaryIndex, groupDetails }: CardPlace,
) =>
  saveAddedProductInfo({
    productId: variantId,
    source: 'listingpage',
    sourceInfo: listingSourceInfo(),
    position: index + 1,
    secondaryPosition: secondaryIndex === undefined ? undefined : secondaryIndex + 1,
    hasAddon: hasAddOns,
    isGroupedProduct: !!groupDetails,
    groupId: groupDetails?.id,
    groupName: groupDetails?.merchandiseName,
  })
