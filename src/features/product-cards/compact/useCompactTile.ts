import { listingSourceInfo } from '@/core/analytics/listingEvents'
import { useEventProps } from '@/core/navigation/useEventProps'
import { cardEvents } from '../analytics/cardEvents'
import { saveAddedProductInfo } from '../cart/saveAddedProductInfo'
import type { ListingVariant } from '../data/records'
import { useCardOperations } from '../tiles/useCardOperations'

export function useCompactTile(data: ListingVariant, index: number) {
  const eventProps = useEventProps()
  return useCardOperations(data, (quantity) => {
    saveAddedProductInfo({
      productId: data.variantId ?? '',
      source: 'listingpage',
      sourceInfo: listingSourceInfo(),
      position: index + 1,
      hasAddon: data.hasAddOns,
    })
    cardEvents.addedInCompactTile(data, quantity, index, eventProps)
  })
}
