import { View } from 'react-native'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { tokenStyles } from '@/components/tokens/tokens'
import { screenWidth } from '@/core/utils/screen'

const pillWidths = [50, 80, 30, 70, 80, 100]

export const LandingShimmer = () => (
  <Shimmer style={styles.page} testID="landingShimmer">
    <ShimmerBlock style={styles.title} />
    <View style={styles.pills}>
      {pillWidths.map((width, index) => (
        <ShimmerBlock key={index} style={[styles.pill, { width }]} />
      ))}
    </View>
    <Widget />
  </Shimmer>
)

export const WidgetShimmer = () => (
  <Shimmer>
    <Widget />
  </Shimmer>
)

const Widget = () => (
  <>
    <ShimmerBlock style={[styles.title, styles.lowerTitle]} />
    <View style={styles.grid}>
      {Array.from({ length: 8 }, (_, index) => (
        <View key={index} style={styles.item}>
          <ShimmerBlock style={styles.picture} />
          <ShimmerBlock style={styles.name} />
        </View>
      ))}
    </View>
  </>
)

const styles = tokenStyles({
  page: { flex: 1, overflow: 'hidden', paddingHorizontal: '$4' },
  title: { width: '50%', height: 27, marginVertical: '$6', borderRadius: 4 },
  lowerTitle: { marginVertical: 34 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '$2', rowGap: 6 },
  pill: { height: 27, borderRadius: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', rowGap: '$4' },
  item: { width: (screenWidth - 32) / 4 - 16, alignItems: 'center', gap: 6 },
  picture: { width: 60, height: 60, borderRadius: 12 },
  name: { width: 60, height: 16, borderRadius: 12 },
})
