import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Lottie } from '@/components/media/Lottie'
import { isLottie, Media } from '@/components/media/Media'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { screenWidth } from '@/core/utils/screen'
import type { MastheadMedia } from '@/shop/product/records'
import { toNumber } from '@/shop/price/rupees'
import fishLoader from '@assets/animations/fishLoader.json'
import { ImageWithTapToZoom } from './ImageWithTapToZoom'
import { InwardTextCallout } from './InwardTextComponent'
import { RMDescription } from './RMDescription'

type Props = ComponentProps<typeof RMDescription> & {
  background?: MastheadMedia
  picture?: MastheadMedia
  inwardText?: string
  backgroundColor?: string
  isProductLoading: boolean
}

/** A raw material's names and price over its picture. */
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
  if (!toNumber(description.price) && !description.title && !picture?.url) return null
  return (
    <View style={[!picture?.url && styles.wordsAlone, { backgroundColor }]}>
      {!!background?.url && (
        <Media url={background.url} type={background.type} fit="cover" style={StyleSheet.absoluteFill} />
      )}
      <RMDescription {...description} />
      <RMImage image={picture?.url} type={picture?.type} inwardText={inwardText} />
    </View>
  )
}

type ImageProps = { image?: string; type?: string; inwardText?: string }

/** As an animation, or as a picture that can be brought nearer. */
function RMImage({ image, type, inwardText }: ImageProps) {
  if (!image) return null
  if (isLottie(type)) {
    return <Media url={image} type={type} style={styles.animation} testID="vlpHeaderLottie" />
  }
  return (
    <View style={[styles.block, !!inwardText && styles.withInwardText]}>
      <View style={styles.centre}>
        <View style={styles.picture} testID="vlpHeaderImage">
          <ImageWithTapToZoom source={{ uri: image }} zoomFactor={1.5} />
        </View>
      </View>
      {!!inwardText && <InwardTextCallout inwardText={inwardText} />}
    </View>
  )
}

const ASPECT_RATIO = 28 / 19

/** On a tablet the picture stays as large as on a large phone: its block is no higher there. */
const pictureWidth = Math.min(screenWidth, 430) * 0.7778

const styles = StyleSheet.create({
  title: { width: screenWidth * 0.3, height: 20, marginLeft: 16 },
  names: { width: screenWidth * 0.35, height: 14, marginLeft: 16, marginTop: 8 },
  loader: { width: screenWidth - 80, aspectRatio: ASPECT_RATIO, alignSelf: 'center' },
  // The page's rounded edge lies over the foot of the masthead.
  wordsAlone: { paddingBottom: 28 },
  animation: { width: screenWidth - 80, aspectRatio: ASPECT_RATIO, marginTop: 8, alignSelf: 'center' },
  block: { height: 228, overflow: 'hidden' },
  withInwardText: { height: 270 },
  centre: { height: 196, justifyContent: 'center', alignItems: 'center' },
  picture: { width: pictureWidth, aspectRatio: ASPECT_RATIO, marginBottom: 8 },
})
