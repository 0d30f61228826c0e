/** What counts as seen, in every list that reports impressions. */
export const viewabilityConfig = { itemVisiblePercentThreshold: 60, minimumViewTime: 1000 }
