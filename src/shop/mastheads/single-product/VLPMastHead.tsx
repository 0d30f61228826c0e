import { StyleSheet, View } from 'react-native'
import { Lottie } from '@/components/media/Lottie'
import { Media } from '@/components/media/Media'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { screenWidth } from '@/core/utils/screen'
import fishLoader from '@assets/animations/fishLoader.json'
import type { useMastheadContent } from './useMastheadContent'
import { RMDescription } from './RMDescription'
import { RMImage } from './RMImage'

type Props = ReturnType<typeof useMastheadContent> & { backgroundColor?: string; isProductLoading: boolean }

export function VLPMastHead({
  background,
  picture,
  inwardText,
  backgroundColor,
  isProductLoading,
  ...description
}: Props) {
  if (isProductLoading) {
    return (
      <View>
        <Shimmer>
          <ShimmerBlock style={styles.title} />
          <ShimmerBlock style={styles.names} />
        </Shimmer>
        <Lottie source={fishLoader} style={styles.loader} />
      </View>
    )
  }
  if (!description.price && !description.title && !picture?.url) return null
  return (
    <View style={{ backgroundColor }}>
      {!!background?.url && (
        <Media url={background.url} type={background.type} fit="cover" style={StyleSheet.absoluteFill} />
      )}
      <RMDescription {...description} />
      <RMImage image={picture?.url} type={picture?.type} inwardText={inwardText} />
    </View>
  )
}

const styles = StyleSheet.create({
  title: { width: screenWidth * 0.3, height: 20, marginLeft: 16 },
  names: { width: screenWidth * 0.35, height: 14, marginLeft: 16, marginTop: 8 },
  loader: { width: screenWidth - 80, aspectRatio: 28 / 19, alignSelf: 'center' },
})
