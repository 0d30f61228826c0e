type Row = { key: string; index: number | null }

/**
 * Tells, whenever other sections are wholly in sight, whether the customer has come as far as the offers. Until the
 * offers have been seen once, the customer has not.
 */
export function createOffersWatch(onChange: (arePassed: boolean) => void) {
  let offersRow: number | undefined
  let arePassed = false
  return {
    viewabilityConfig: { itemVisiblePercentThreshold: 100 },
    onViewableItemsChanged({ viewableItems }: { viewableItems: Row[] }) {
      offersRow ??= viewableItems.find(({ key }) => key === 'offersAndBenefits')?.index ?? undefined
      const lowest = viewableItems.at(-1)
      if (offersRow !== undefined && lowest) arePassed = (lowest.index ?? 0) >= offersRow
      onChange(arePassed)
    },
  }
}
