/*
 * Parts that the card of an offer and the card of the chosen gift are both built from. They take
 * plain values and not a record, since the two cards hold different ones. Only the picture keeps
 * state; the rest follow from their props.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Lottie } from '@/components/media/Lottie'
import { Picture } from '@/components/media/Picture'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { horizontalScale, scaleFontSize, verticalScale } from '@/core/utils/screen'
import freeBadge from '@assets/animations/freeBadge.json'

// What the card of an offer and that of the chosen gift have in common.

/** Shimmers until the picture has come, or can't. */
export function GiftPicture({ url }: { url?: string }) {
  const [isLoaded, setIsLoaded] = useState(false)
  // The shimmer needs an address as well as an unfinished load, so a gift without a picture gets a
  // plain white area and not an endless shimmer. It is drawn after the picture and so lies over
  // it.
  return (
    <View style={styles.area}>
      {!!url && (
        <Picture source={url} contentFit="contain" style={styles.fill} onLoadEnd={() => setIsLoaded(true)} />
      )}
      {!!url && !isLoaded && (
        <Shimmer style={StyleSheet.absoluteFill}>
          <ShimmerBlock style={styles.fill} />
        </Shimmer>
      )}
    </View>
  )
}

/**
 * An empty tag draws nothing, not an empty strip. The caller's style comes last, so it can
 * override the tag's own and has to place it.
 */
export const GiftTag = ({ tag, style }: { tag?: string; style: StyleProp<ViewStyle> }) =>
  tag ? (
    <LinearGradient
      colors={['#D1085E', '#F5576E']}
      locations={[0.134, 0.866]}
      start={{ x: 0.07, y: 0.75 }}
      end={{ x: 0.93, y: 0.25 }}
      style={[styles.tag, style]}
    >
      <PlainText style={styles.tagWords}>{tag.toUpperCase()}</PlainText>
    </LinearGradient>
  ) : null

/**
 * The width is fixed and the height is the caller's, as the two cards have rows of different
 * heights.
 */
export const FreeBadge = ({ height }: { height: number }) => (
  <Lottie source={freeBadge} style={{ width: horizontalScale(96), height }} />
)

type MrpAndWeightProps = { mrp?: string | number; grammage?: string; isGrey?: boolean }

/**
 * The price is tested against undefined and not for truth, so 0 still shows as ₹0. The fragment
 * leaves the layout to the parent, which has to be a row.
 */
export const MrpAndWeight = ({ mrp, grammage, isGrey }: MrpAndWeightProps) => (
  <>
    {mrp !== undefined && <PlainText style={styles.mrp}>₹{mrp}</PlainText>}
    <View style={styles.divider} />
    <PlainText numberOfLines={2} style={[styles.weight, isGrey && styles.grey]}>
      {grammage}
    </PlainText>
  </>
)

/**
 * iOS draws the shadow from the shadow fields and Android from the elevation, so change both.
 * Don't add a hidden overflow here: on iOS it would clip the shadow.
 */
export const cardShadow = {
  borderRadius: 16,
  shadowColor: '#000',
  shadowOpacity: 0.1,
  shadowRadius: 4,
  shadowOffset: { width: 0, height: 2 },
  elevation: 2,
  backgroundColor: color.white,
} as const

/**
 * The weight may shrink, so a long one wraps onto its second line and doesn't run out of the row.
 */
const styles = StyleSheet.create({
  area: { width: '100%', aspectRatio: 1.46875, backgroundColor: color.white },
  fill: { flex: 1, borderRadius: 0 },
  tag: { justifyContent: 'center', paddingHorizontal: 8, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  tagWords: { fontFamily: fonts.black.family, fontSize: verticalScale(9), color: color.white },
  mrp: {
    marginLeft: 8,
    fontFamily: fonts.regular.family,
    fontSize: scaleFontSize(12),
    color: color.grey1,
    textDecorationLine: 'line-through',
  },
  divider: { width: 0.5, height: 14, marginHorizontal: 8, backgroundColor: color.grey1 },
  weight: {
    flexShrink: 1,
    fontFamily: fonts.bold.family,
    fontSize: scaleFontSize(12),
    lineHeight: scaleFontSize(16.8),
    color: color.brenmarBlack,
  },
  grey: { color: color.grey1 },
})
