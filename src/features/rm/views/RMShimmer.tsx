import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Lottie } from '@/components/media/Lottie'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { color } from '@/components/tokens/color'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import { Journey } from '@/shop/journeys/journeys'
import fishLoader from '@assets/animations/fishLoader.json'
import productLoader from '@assets/animations/productLoader.json'
import { RMToolBar } from './RMToolBar'
import { cellLines } from './list/cellLines'

export const LoadingGrid = ({ count }: { count: number }) => (
  <Shimmer style={styles.grid} accessibilityLabel="Loading">
    {Array.from({ length: count }, (_, index) => (
      <View key={index} testID="rmCardShimmer" style={[styles.cell, cellLines(index)]}>
        <ShimmerBlock style={styles.picture} />
        <ShimmerBlock style={styles.name} />
        {[0.74, 0.63, 0.63].map((share, line) => (
          <ShimmerBlock key={line} style={[styles.line, { width: COLUMN * share }]} />
        ))}
        <ShimmerBlock style={styles.button} />
      </View>
    ))}
  </Shimmer>
)

export function LoadingPage({ journey, themeColor }: { journey?: string; themeColor: string }) {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.page, { paddingTop: top + CommonConstants.HEADER_HEIGHT }]}>
      <RMToolBar themeColor={themeColor} />
      <Lottie source={journey === Journey.RTC ? productLoader : fishLoader} style={styles.loader} />
      <View style={styles.searchBar} />
      <LoadingGrid count={6} />
      <LinearGradient colors={['#FFFFFF00', color.white]} style={styles.fade} />
    </View>
  )
}

const COLUMN = screenWidth / 2

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.white },
  loader: { width: screenWidth - 96, aspectRatio: 264 / 179, alignSelf: 'center' },
  searchBar: {
    height: CommonConstants.SEARCHBAR_HEIGHT,
    margin: 16,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: color.grey4,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', borderTopWidth: 1, borderColor: color.grey4 },
  cell: { width: COLUMN, padding: 12, gap: 8 },
  picture: { width: '100%', aspectRatio: 157 / 107 },
  name: { width: COLUMN * 0.508, height: 22 },
  line: { height: 16 },
  button: { width: '100%', height: 30 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 70 },
})
