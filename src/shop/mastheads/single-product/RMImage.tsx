import { StyleSheet, View } from 'react-native'
import { isLottie, Media } from '@/components/media/Media'
import { screenWidth } from '@/core/utils/screen'
import { ImageWithTapToZoom } from './ImageWithTapToZoom'
import { InwardTextCallout } from './InwardTextComponent'

type Props = { image?: string; type?: string; inwardText?: string }

/** The raw material itself, as an animation or as a picture that can be brought nearer. */
export function RMImage({ image, type, inwardText }: Props) {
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
  animation: { width: screenWidth - 80, aspectRatio: ASPECT_RATIO, marginTop: 8, alignSelf: 'center' },
  block: { height: 228, overflow: 'hidden' },
  withInwardText: { height: 270 },
  centre: { height: 196, justifyContent: 'center', alignItems: 'center' },
  picture: { width: pictureWidth, aspectRatio: ASPECT_RATIO, marginBottom: 8 },
})
