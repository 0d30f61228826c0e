/*
 * Joins a compact tile to the shared card operations: makeRoom runs before an addition, and
 * afterwards the addition is saved, reported and, if the strip opens, brought into sight. A second
 * hook turns the experiment's config into the switches for what the tile shows.
 */
import { useABConfig } from '@/core/config/experiments'
import { useEventProps } from '@/core/navigation/useEventProps'
import { listingSourceInfo } from '@/framework/click-stream/listingEvents'
import { saveAddedProductInfo } from '@/shop/cart/saveAddedProductInfo'
import type { ListingVariant } from '@/shop/product/records'
import { useListingAddOns } from '../add-ons/useAddOnOffer'
import { cardEvents } from '../analytics/cardEvents'
import { useCardOperations } from '../tiles/useCardOperations'

export type StripUse = {
  /** Whether products that go with this one may open in a strip under its tile. */
  isVLPAddonEnabled?: boolean
  /**
   * Gets the index that the hook was given, not the index + 1 that is saved as the position.
   */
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

    async onAdded(quantity, listed) {
      saveAddedProductInfo({
        productId: variantId,
        source: 'listingpage',
        sourceInfo: listingSourceInfo(listed),
        position: index + 1,
        hasAddon: hasAddOns,
      })
      cardEvents.addedInCompactTile(data, quantity, index, eventProps, listed)
      // Comes last because it waits: saving and reporting are not held up by the strip.
      if (isVLPAddonEnabled && (await showAddon())) bringIntoSight?.(index)
    },
  })
}

const everythingOn = {
  showdeliveryTAT: true,
  showDescription: true,
  showPieces: true,
  showServes: true,
  showTags: true,
}

type TileSwitches = Partial<typeof everythingOn> & { isRNPDPEnabled?: boolean }

/** What the customer's experiment lets a compact tile show. One that names some switches has the others off. */
export function useTileSwitches(): TileSwitches {
  const config = useABConfig('VLP_Experiment')?.config
  const named = config?.vlpABConfig ?? {}
  // With { showTags: false } one switch is named, so everythingOn is left out and the other four
  // are absent too. isRNPDPEnabled stands last, so it wins over one inside named.
  return {
    ...(Object.keys(named).length > 0 ? named : everythingOn),
    isRNPDPEnabled: config?.isRNPDPEnabled,
  }
}
