/*
 * Holds the place of the order list with one title block and six card blocks.
 */
import { StyleSheet } from 'react-native'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'

export const HistoryShimmer = () => (
  <Shimmer style={styles.list} accessibilityLabel="Loading">
    <ShimmerBlock style={styles.title} />
    {Array.from({ length: 6 }, (_, card) => (
      <ShimmerBlock key={card} style={styles.card} />
    ))}
  </Shimmer>
)

/**
 * Six cards of 270 need more than 1,600 in height; what does not fit the page is cut off.
 */
const styles = StyleSheet.create({
  list: { flex: 1, gap: 8, padding: 16, overflow: 'hidden' },
  title: { width: 200, height: 25, marginBottom: 8 },
  card: { height: 270, borderRadius: 12 },
})
