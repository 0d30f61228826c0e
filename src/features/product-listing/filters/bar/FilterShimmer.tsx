import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { tokenStyles } from '@/components/tokens/tokens'

export function FilterShimmer() {
  return (
    <Shimmer style={styles.row}>
      <ShimmerBlock style={styles.button} />
      <ShimmerBlock style={styles.chip} />
      <ShimmerBlock style={styles.chip} />
    </Shimmer>
  )
}

const styles = tokenStyles({
  row: { flexDirection: 'row', gap: '$2' },
  button: { width: 88, height: '$8', borderRadius: '$8' },
  chip: { width: 112, height: '$8', borderRadius: 24 },
})
