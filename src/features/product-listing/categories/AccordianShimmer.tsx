import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { color } from '@/components/tokens/color'
import { space } from '@/components/tokens/scales'

export const CategorySeparator = () => <View style={styles.separator} />

const rows = Array.from({ length: 12 }, (_, index) => index)

export function AccordianShimmer() {
  return (
    <Shimmer testID="categoriesLoading" style={styles.list}>
      {rows.map((row) => (
        <Fragment key={row}>
          {row > 0 && <CategorySeparator />}
          <View style={styles.row}>
            <ShimmerBlock style={styles.image} />
            <View style={styles.texts}>
              <ShimmerBlock style={styles.name} />
              <ShimmerBlock style={styles.firstLine} />
              <ShimmerBlock style={styles.secondLine} />
            </View>
          </View>
        </Fragment>
      ))}
    </Shimmer>
  )
}

const styles = StyleSheet.create({
  separator: { height: 16, borderBottomWidth: 1, borderBottomColor: color.grey4 },
  list: { flex: 1, overflow: 'hidden', paddingHorizontal: space[5], paddingBottom: space[4] },
  row: { flexDirection: 'row', alignItems: 'center', gap: space[3], paddingTop: space[4] },
  image: { width: 60, height: 60, borderRadius: 30 },
  texts: { flex: 1, gap: space[2] },
  name: { width: '40%', height: 16 },
  firstLine: { width: '80%', height: 8 },
  secondLine: { width: 100, height: 8 },
})
