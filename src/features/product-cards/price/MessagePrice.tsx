/*
 * Stacks an optional label, a line of prices and a line of text. Nothing is worked out here: the
 * price, the struck mrp and the discount are each shown from the message, and no check is made
 * that they agree with one another.
 */
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { PricingMessagingData } from '@/shop/product/records'
import { PriceChip } from './PriceChip'
import { inRupees, toNumber } from '@/shop/price/rupees'

/**
 * Gives false for a missing or empty colour, which a style list skips, so the colour before it
 * stays.
 */
const coloured = (color?: string) => !!color && { color }

/** One price with the words around it, all as the service sent them. */
export function MessagePrice(message: PricingMessagingData) {
  const { label, labelColor, subText, subTextColor, price, priceColor, priceBackgroundColor } = message
  const { mrp, priceDiscount } = message
  // Spacing makes up for missing words: no label adds 8 below, and with no subText either, 7% of
  // the parent's width is added above, so 14 at a width of 200.
  return (
    <View style={[!label && styles.withoutLabel, !label && !subText && styles.alone]}>
      {!!label && (
        <PlainText
          style={[Typography.title12, styles.label, coloured(labelColor)]}
          numberOfLines={1}
          testID="labelText"
        >
          {label}
        </PlainText>
      )}
      <View style={styles.prices}>
        <PriceChip price={price} backgroundColor={priceBackgroundColor} style={coloured(priceColor)} />
        {toNumber(mrp) !== 0 && (
          <PlainText style={[Typography.text1Strike, Typography.textGrey]}>{inRupees(mrp)}</PlainText>
        )}
        {toNumber(priceDiscount) !== 0 && (
          <PlainText style={[Typography.title9, Typography.textGreen]}>{priceDiscount}% off</PlainText>
        )}
      </View>
      <PlainText style={[Typography.title11, styles.subText, coloured(subTextColor)]} numberOfLines={1}>
        {subText}
      </PlainText>
    </View>
  )
}

const styles = StyleSheet.create({
  withoutLabel: { marginBottom: 8 },
  alone: { marginTop: '7%' },
  label: { maxWidth: 150 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  subText: { maxWidth: 200, minHeight: 14 },
})
