import { listingSourceInfo } from '@/framework/click-stream/listingEvents'
import { useEventProps } from '@/core/navigation/useEventProps'
import { useListingAddOns } from '../add-ons/listing-strip/useListingAddOns'
import { cardEvents } from '../analytics/cardEvents'
import { saveAddedProductInfo } from '@/shop/cart/saveAddedProductInfo'
import type { ListingVariant } from '@/shop/product/records'
import { useCardOperations } from '../tiles/useCardOperations'

export type StripUse = {
  /** Whether products that go with this one may open in a strip under its tile. */
  isVLPAddonEnabled?: boolean
  bringIntoSight?: (row: number) => void
}

export function useCompactTile(
  data: ListingVariant,
  index: number,
  { isVLPAddonEnabled, bringIntoSight }: StripUse,
) {
  const { variantId = '', hasAddOns } = data
  const eventProps = useEventProps()
  const { makeRoom, showAddon } = useListingAddOns(variantId)

  return useCardOperations(data, {
    row: variantId,
    onBeforeAdd: isVLPAddonEnabled ? makeRoom : undefined,

    async onAdded(quantity) {
      saveAddedProductInfo({
        productId: variantId,
        source: 'listingpage',
        sourceInfo: listingSourceInfo(),
        position: index + 1,
        hasAddon: hasAddOns,
      })
      cardEvents.addedInCompactTile(data, quantity, index, eventProps)
      if (isVLPAddonEnabled && (await showAddon())) bringIntoSight?.(index)
    },
  })
}
