import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Lottie } from '@/components/media/Lottie'
import { Shimmer as Shimmering } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { color } from '@/components/tokens/color'
import { screenWidth } from '@/core/utils/screen'
import { Journey } from '@/shop/journeys/journeys'
import fishLoader from '@assets/animations/fishLoader.json'
import productLoader from '@assets/animations/productLoader.json'
import { PageHeader } from './PageHeader'
import { ShadowContainer } from './ShadowContainer'

export function Shimmer({ navigationJourney }: { navigationJourney?: string }) {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.page, { paddingTop: top }]} testID="shimmer">
      <PageHeader />
      <Lottie source={navigationJourney === Journey.RTC ? productLoader : fishLoader} style={styles.loader} />
      <Shimmering accessibilityLabel="Loading">
        <View style={styles.row}>
          <ShimmerBlock style={styles.size} />
          <ShimmerBlock style={styles.tab} />
          <ShimmerBlock style={styles.tab} />
        </View>
        <ShimmerBlock style={styles.title} />
        {[1, 2, 3].map((card) => (
          <ShadowContainer key={card} customShadowOpacity={0.09} elevation={0.01} style={styles.frame}>
            <View style={styles.card}>
              <View style={styles.words}>
                <ShimmerBlock style={styles.name} />
                <ShimmerBlock style={styles.secondName} />
                <ShimmerBlock style={styles.facts} />
                <ShimmerBlock style={styles.price} />
              </View>
              <ShimmerBlock style={styles.picture} />
            </View>
          </ShadowContainer>
        ))}
      </Shimmering>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.white },
  loader: { width: screenWidth - 96, aspectRatio: 264 / 179, alignSelf: 'center', marginVertical: 12 },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  size: { width: '23%', height: 36 },
  tab: { width: '28%', height: 24, alignSelf: 'center' },
  title: { width: '46%', height: 22, margin: 16 },
  frame: { marginVertical: 8, marginHorizontal: 12 },
  card: { flexDirection: 'row', gap: 12, padding: 12, borderRadius: 12, backgroundColor: color.white },
  words: { flex: 1, gap: 10 },
  name: { width: '40%', height: 18 },
  secondName: { width: '74%', height: 18 },
  facts: { width: '89%', height: 34 },
  price: { width: '60%', height: 20 },
  picture: { width: '41%', maxWidth: 180, aspectRatio: 1, borderRadius: 12 },
})
