import { host } from '@/core/host/host'
import { listingSourceInfo } from '@/core/analytics/listingEvents'
import { useEventProps } from '@/core/navigation/useEventProps'
import { stripRow } from '../add-ons/AddonRegister'
import { useAddOnOffer } from '../add-ons/useAddOnOffer'
import { cardEvents } from '../analytics/cardEvents'
import { saveAddedProductInfo } from '../cart/saveAddedProductInfo'
import { useCartActions } from '../cart/useCart'
import type { ListingItem, ListingVariant } from '../data/records'
import { useNotifyMe } from '../notify-me/useNotifyMe'
import type { CardOperations } from '../price/CardControl'

/** Where in the listing a card stands. */
export type CardPlace = {
  index: number
  /** The group that the card belongs to, and its place in there. */
  groupDetails?: ListingItem
  secondaryIndex?: number
}

/** What the full card of a product does when its controls are used. */
export function useVariantCard(data: ListingVariant, place: CardPlace): CardOperations {
  const { variantId = '' } = data
  const cart = useCartActions()
  const eventProps = useEventProps()
  const offerAddOns = useAddOnOffer(stripRow(data, place.groupDetails))
  const notice = useNotifyMe(variantId, {
    isRemembered: host.platform === 'ios',
    onSubscribed: () => cardEvents.notified(data, eventProps),
  })

  return {
    ...notice,
    async addToCart(quantity) {
      const isAdded = await cart.addToCart(variantId, quantity)
      if (!isAdded) return false
      tellHost(data, place)
      cardEvents.added(data, quantity, eventProps)
      void offerAddOns(data, quantity)
      return true
    },
    removeFromCart: (quantity) => cart.removeFromCart(variantId, quantity),
  }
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
