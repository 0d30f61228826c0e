import { StyleSheet } from 'react-native'
import { PlainText } from '../text/PlainText'
import LegacyColors from '../tokens/LegacyColors'

type Props = { symbol: '+' | '−'; color?: string }

/** The sign on a button. A character is the lightest icon there is, and every card has one. */
export function Sign({ symbol, color = LegacyColors.HEARTY_RED }: Props) {
  return <PlainText style={[styles.sign, { color }]}>{symbol}</PlainText>
}

const styles = StyleSheet.create({
  sign: { fontSize: 22, lineHeight: 24, fontFamily: 'lato-regular', includeFontPadding: false },
})
