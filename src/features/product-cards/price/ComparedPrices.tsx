/*
 * Sets two columns side by side with a thin line between them: the customer's price with its label
 * and a line of text, and the regular price. The regular side maps the message's mrp, regularPrice
 * and regularPriceDiscount to the names that RegularPriceModule takes, and is grey throughout so
 * that the own price stands out.
 */
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import type { PricingMessagingData } from '@/shop/product/records'
import { PriceChip } from './PriceChip'
import { RegularPriceModule } from './RegularPriceModule'

/** The customer's own price beside the one that everybody pays. */
export function ComparedPrices(message: PricingMessagingData) {
  // The service chooses the colours of the label and the patch; the price and the line below it
  // keep the fixed colours set here.
  const { label, labelColor, subText, price, priceBackgroundColor } = message
  return (
    <View style={styles.row}>
      <View style={styles.own}>
        <PlainText
          style={[Typography.title12, styles.label, !!labelColor && { color: labelColor }]}
          numberOfLines={1}
          testID="labelText"
        >
          {label}
        </PlainText>
        <PriceChip
          price={price}
          backgroundColor={priceBackgroundColor}
          style={styles.price}
          testID="specialPrice"
        />
        <PlainText style={[Typography.title11, Typography.textGreen, styles.subText]} numberOfLines={1}>
          {subText}
        </PlainText>
      </View>
      <View style={styles.divider} />
      <RegularPriceModule
        basePrice={message.mrp}
        discountPrice={message.regularPrice}
        discountPercentage={message.regularPriceDiscount}
        labelStyle={[Typography.title12, Typography.textGrey]}
        priceStyle={Typography.textGrey}
        struckPriceStyle={Typography.textGrey}
        percentageStyle={[Typography.title11, Typography.textGrey]}
      />
    </View>
  )
}

/**
 * The narrow widths leave room for the second column. minHeight holds the line's place when there
 * is no subText.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  own: { flexShrink: 1 },
  label: { maxWidth: 110 },
  price: { color: '#2B2B2E' },
  subText: { maxWidth: 90, minHeight: 14 },
  divider: { width: 1, marginHorizontal: 8, backgroundColor: LegacyColors.GREY[400] },
})
