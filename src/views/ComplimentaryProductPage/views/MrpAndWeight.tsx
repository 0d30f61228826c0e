/*
 * Sets a struck-through price, a thin divider and a weight side by side. They come in a fragment
 * with no view around them, so the parent has to be a row, or they would stack.
 */
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { scaleFontSize } from '@/core/utils/screen'

type Props = { mrp?: string | number; grammage?: string; isGrey?: boolean }

/**
 * isGrey changes the weight alone, as the price and divider are grey already. Its style comes last
 * in the array, so its colour wins.
 */
export const MrpAndWeight = ({ mrp, grammage, isGrey }: Props) => (
  <>
    <PlainText style={styles.mrp}>₹{mrp}</PlainText>
    <View style={styles.divider} />
    <PlainText style={[styles.weight, isGrey && styles.grey]}>{grammage}</PlainText>
  </>
)

const styles = StyleSheet.create({
  mrp: {
    marginLeft: 8,
    fontFamily: fonts.regular.family,
    fontSize: scaleFontSize(12),
    color: color.grey1,
    textDecorationLine: 'line-through',
  },
  divider: { width: 0.5, height: 14, marginHorizontal: 8, backgroundColor: color.grey1 },
  weight: {
    fontFamily: fonts.bold.family,
    fontSize: scaleFontSize(12),
    lineHeight: 16.8,
    color: color.brenmarBlack,
  },
  grey: { color: color.grey1 },
})
