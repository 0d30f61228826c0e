/*
 * Draws a gift's label as white capitals on a slanting gradient, or nothing at all when the tag is
 * missing or an empty string. It sets no position of its own, so the caller's style has to.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { verticalScale } from '@/core/utils/screen'

export const GiftTag = ({ tag, style }: { tag?: string; style: StyleProp<ViewStyle> }) =>
  tag ? (
    <LinearGradient
      colors={['#D1085E', '#F5576E']}
      locations={[0.134, 0.866]}
      start={{ x: 0.07, y: 0.75 }}
      end={{ x: 0.93, y: 0.25 }}
      style={[styles.tag, style]}
    >
      <PlainText style={styles.words}>{tag.toUpperCase()}</PlainText>
    </LinearGradient>
  ) : null

/**
 * Square at the bottom, so that the tag can stand flush on an edge.
 */
const styles = StyleSheet.create({
  tag: { justifyContent: 'center', paddingHorizontal: 8, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  words: { fontFamily: fonts.black.family, fontSize: verticalScale(9), color: color.white },
})
