import { StyleSheet, View } from 'react-native'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'

export const PLPProductSkeleton = ({ count = 4 }: { count?: number }) => (
  <Shimmer style={styles.list} accessibilityLabel="Loading">
    {Array.from({ length: count }, (_, card) => (
      <View key={card} testID="productCardShimmer">
        <ShimmerBlock style={styles.picture} />
        <ShimmerBlock style={styles.title} />
        <ShimmerBlock style={styles.sellingPoint} />
        <ShimmerBlock style={styles.weight} />
        <View style={styles.foot}>
          <ShimmerBlock style={styles.price} />
          <ShimmerBlock style={styles.button} />
        </View>
      </View>
    ))}
  </Shimmer>
)

const styles = StyleSheet.create({
  list: { gap: 24, paddingHorizontal: 16 },
  picture: { width: '100%', aspectRatio: 104 / 71, borderRadius: 12 },
  title: { width: '70%', height: 20, marginTop: 12 },
  sellingPoint: { width: '90%', height: 14, marginTop: 8 },
  weight: { width: '45%', height: 14, marginTop: 8 },
  foot: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 },
  price: { width: 96, height: 24 },
  button: { width: 86, height: 32 },
})
