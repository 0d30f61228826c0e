import { Pressable, StyleSheet, View } from 'react-native'
import { ChevronRight } from '@/components/icons/icons'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { scaleFontSize, verticalScale } from '@/core/utils/screen'

type Props = {
  shoppingCtaText?: string
  changeCtaText?: string
  onContinueShopping: () => void
  onChangeGift: () => void
}

/** A button without words of the service's isn't there. */
export const ConfirmationButtons = ({
  shoppingCtaText,
  changeCtaText,
  onContinueShopping,
  onChangeGift,
}: Props) => (
  <View style={styles.group}>
    {!!shoppingCtaText && (
      <Pressable role="button" style={[styles.button, styles.filled]} onPress={onContinueShopping}>
        <PlainText style={[styles.words, styles.white]}>{shoppingCtaText}</PlainText>
        <ChevronRight size={20} color={color.white} />
      </Pressable>
    )}
    {!!changeCtaText && (
      <Pressable role="button" style={[styles.button, styles.last]} onPress={onChangeGift}>
        <ChevronRight size={20} color={color.heartyRed} style={styles.leftwards} />
        <PlainText style={styles.words}>{changeCtaText}</PlainText>
      </Pressable>
    )}
  </View>
)

const styles = StyleSheet.create({
  group: {
    position: 'absolute',
    bottom: verticalScale(40),
    left: 16,
    right: 16,
    height: verticalScale(112),
  },
  button: {
    height: verticalScale(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 8,
  },
  filled: { backgroundColor: color.heartyRed },
  last: { marginTop: 'auto' },
  leftwards: { transform: [{ scaleX: -1 }] },
  words: { fontFamily: fonts.bold.family, fontSize: scaleFontSize(16), color: color.heartyRed },
  white: { color: color.white },
})
