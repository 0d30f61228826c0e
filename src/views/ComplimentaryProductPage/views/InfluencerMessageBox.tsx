/*
 * Shows a quoted message and its author on a strip at the foot of a taller block. Whether the
 * offer has a chefsImage decides the layout: with one, the strip pads its right side and squares
 * the corner there; without one, the message is centred while the author stays at the right.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { horizontalScale, scaleFontSize, verticalScale } from '@/core/utils/screen'
import type { Offer } from '../data/records'

/** A chef's words. The picture of who says them rises above the strip that they stand on. */
export const InfluencerMessageBox = ({ message, chefsName, chefsImage }: Offer) => (
  <View style={styles.block}>
    <View style={[styles.strip, !!chefsImage && styles.besidePicture]}>
      <PlainText style={[styles.message, !chefsImage && styles.centred]}>“{message}”</PlainText>
      <PlainText style={styles.author}>- {chefsName}</PlainText>
    </View>
    {!!chefsImage && <Picture source={chefsImage} contentFit="contain" style={styles.picture} />}
  </View>
)

/**
 * Without "as const" the alignment would widen to string, which a text style doesn't accept.
 */
const words = {
  fontSize: scaleFontSize(12),
  lineHeight: scaleFontSize(16.8),
  textAlign: 'right',
  color: color.brenmarBlack,
} as const

/**
 * The block is 140 high and the strip 100, so the picture rises 40 above it, before scaling.
 * Change these heights together.
 */
const styles = StyleSheet.create({
  block: { height: verticalScale(140), justifyContent: 'flex-end' },
  strip: {
    height: verticalScale(100),
    justifyContent: 'center',
    paddingHorizontal: horizontalScale(16),
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: color.creamyWhite,
  },
  besidePicture: { paddingRight: horizontalScale(116), borderTopRightRadius: 0 },
  message: { ...words, fontFamily: fonts.bold.family },
  centred: { textAlign: 'center' },
  author: { ...words, fontFamily: fonts.medium.family },
  picture: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: horizontalScale(129),
    height: verticalScale(140),
  },
})
