import { useEventProps } from '@/core/navigation/useEventProps'
import { useListingAddOns } from '@/features/product-cards/add-ons/useAddOnOffer'
import { useCardOperations } from '@/features/product-cards/tiles/useCardOperations'
import { listingSourceInfo } from '@/framework/click-stream/listingEvents'
import { saveAddedProductInfo } from '@/shop/cart/saveAddedProductInfo'
import { productEvents } from '../analytics/productEvents'
import type { VLPVariant } from '../data/records'
import { useListing } from './ListingContext'

/**
 * What a card does when its controls are used. What goes with the product opens in a strip, where there is something to
 * do once that is open.
 */
export function useVariantCard(variant: VLPVariant, index: number, onStripOpen?: () => void) {
  const { variantId = '' } = variant
  const listing = useListing()
  const eventProps = useEventProps()
  const { makeRoom, showAddon } = useListingAddOns(variantId)

  return useCardOperations(variant, {
    row: variantId,
    notifyMe: {},
    onBeforeAdd: makeRoom,

    async onAdded(quantity, listed) {
      saveAddedProductInfo({
        productId: variantId,
        source: 'listingpage',
        sourceInfo: listingSourceInfo(listed),
        position: index + 1,
      })
      productEvents.addedOnCard(variant, quantity, index, listing, eventProps)
      if (onStripOpen && (await showAddon())) onStripOpen()
    },
  })
}
