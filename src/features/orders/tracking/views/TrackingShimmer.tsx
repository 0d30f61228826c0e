/*
 * Fills the place of the page while it loads with a column of blocks, one for each height.
 */
import { StyleSheet } from 'react-native'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { screenWidth } from '@/core/utils/screen'

/**
 * The first block keeps a ratio of 1080 to 861: on a screen 392 wide, 360 * 861 / 1080 gives 287.
 */
const heights = [((screenWidth - 32) * 861) / 1080, 115, 45, 127, 127, 127]

export const TrackingShimmer = () => (
  <Shimmer style={styles.column} accessibilityLabel="Loading">
    {heights.map((height, block) => (
      <ShimmerBlock key={block} style={[styles.block, { height }]} />
    ))}
  </Shimmer>
)

const styles = StyleSheet.create({
  column: { flex: 1, paddingHorizontal: 20, paddingBottom: 16, overflow: 'hidden' },
  block: { marginTop: 24, borderRadius: 16 },
})
