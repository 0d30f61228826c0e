import { View } from 'react-native'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { tokenStyles } from '@/components/tokens/tokens'

export function FilterShimmer() {
  return (
    <View style={styles.row}>
      <ShimmerBlock style={styles.button} />
      <ShimmerBlock style={styles.chip} />
      <ShimmerBlock style={styles.chip} />
    </View>
  )
}

const styles = tokenStyles({
  row: { flexDirection: 'row', gap: '$2' },
  button: { width: 88, height: '$8', borderRadius: '$8' },
  chip: { width: 112, height: '$8', borderRadius: 24 },
})
