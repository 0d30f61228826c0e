import { StyleSheet } from 'react-native'
import LegacyColors from './LegacyColors'

type Face = 'black' | 'bold' | 'medium' | 'regular'

function words(face: Face, fontSize: number, lineHeight?: number) {
  return { fontSize, lineHeight, fontFamily: `lato-${face}`, color: LegacyColors.BRENMAR_BLACK }
}

const struck = { textDecorationLine: 'line-through', textDecorationStyle: 'solid' } as const

/** Text styles for `PlainText`: a size combined with a colour. The variants of `Text` share names, not values. */
export const Typography = StyleSheet.create({
  title1: words('bold', 28, 36),
  title2: words('black', 24, 30),
  title3: words('black', 20, 26),
  title4: words('bold', 20, 26),
  title5: words('bold', 18, 23),
  title6: words('bold', 16, 20),
  title7: words('medium', 16),
  title8: words('bold', 14),
  title9: words('medium', 14),
  title10: words('bold', 12),
  title11: words('bold', 10, 13),
  title12: { ...words('medium', 12, 17), fontWeight: '500' },
  text1: words('regular', 14, 20),
  text1Strike: { ...words('regular', 14, 20), ...struck },
  text2: words('medium', 12, 17),
  text2Strike: { ...words('medium', 12, 17), ...struck },
  text3: words('medium', 10, 14),
  text3Strike: { ...words('medium', 10, 14), ...struck },
  textRed: { color: LegacyColors.HEARTY_RED },
  textGrey: { color: LegacyColors.GREY[100] },
  textDarkGrey: { color: LegacyColors.SMOKEY_GREY_DARK },
  textWhite: { color: LegacyColors.WHITE },
  textGreen: { color: LegacyColors.GREEN[100] },
  underlineRed: { textDecorationLine: 'underline', textDecorationColor: LegacyColors.HEARTY_RED },
})
