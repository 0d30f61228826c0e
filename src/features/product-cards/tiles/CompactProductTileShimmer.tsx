/*
 * Draws placeholder rows in the shape of compact product tiles while the real ones load. A single
 * `Shimmer` wraps all the rows and carries the "Loading" label, so the blocks inside need none of
 * their own.
 */
import { StyleSheet, View } from 'react-native'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { color } from '@/components/tokens/color'
import { screenWidth } from '@/core/utils/screen'

/**
 * The index can serve as the key, because the rows are alike and hold no state here. A count of 0
 * leaves an empty list.
 */
export const CompactProductTileShimmer = ({ count = 4 }: { count?: number }) => (
  <Shimmer style={styles.list} accessibilityLabel="Loading">
    {Array.from({ length: count }, (_, row) => (
      <View key={row} style={styles.row} testID="compactTileShimmer">
        <View style={styles.words}>
          <ShimmerBlock style={styles.name} />
          <ShimmerBlock style={styles.description} />
          <ShimmerBlock style={styles.weight} />
          <View style={styles.prices}>
            <ShimmerBlock style={styles.price} />
            <ShimmerBlock style={styles.percentage} />
          </View>
          <ShimmerBlock style={styles.availability} />
        </View>
        <ShimmerBlock style={styles.picture} />
      </View>
    ))}
  </Shimmer>
)

/**
 * The five lines add up to 84, and with four gaps of 8 the text column is 116 high. The picture,
 * 142 wide, comes to about 97, so `alignSelf` centres it beside the text.
 */
const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: color.grey7,
    backgroundColor: color.white,
  },
  words: { gap: 8 },
  name: { width: screenWidth * 0.4, height: 20 },
  description: { width: screenWidth * 0.35, height: 14 },
  weight: { width: 120, height: 16 },
  prices: { flexDirection: 'row', gap: 8 },
  price: { width: 80, height: 20 },
  percentage: { width: 40, height: 20 },
  availability: { width: 100, height: 14 },
  picture: { width: 142, aspectRatio: 104 / 71, borderRadius: 12, alignSelf: 'center' },
})
