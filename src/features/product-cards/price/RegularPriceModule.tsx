/*
 * Shows what a product costs without a special offer, as a label, a price line and a percentage
 * line. The raw amounts go through `priceDecision`, which settles the price, the struck price and
 * the percentage, and `inRupees` turns the two prices into text. A caller can restyle the texts
 * through the optional style props.
 */
import { StyleSheet, type StyleProp, type TextStyle, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { Amount } from '@/shop/product/records'
import { priceDecision } from '@/shop/price/priceDecision'
import { inRupees } from '@/shop/price/rupees'

type Props = {
  basePrice?: Amount
  discountPrice?: Amount
  discountPercentage?: Amount
  labelStyle?: StyleProp<TextStyle>
  priceStyle?: StyleProp<TextStyle>
  struckPriceStyle?: StyleProp<TextStyle>
  percentageStyle?: StyleProp<TextStyle>
}

/** The price without a special offer, set beside the one with it. */
export function RegularPriceModule({
  basePrice,
  discountPrice,
  discountPercentage,
  labelStyle = Typography.title12,
  priceStyle,
  struckPriceStyle = grey,
  percentageStyle = green,
}: Props) {
  const { price, struckPrice, percentage } = priceDecision(
    { basePrice, discountedPrice: discountPrice, discountPercentage },
    { percentage: 'rounded' },
  )
  // The `!!` turns a struck price of 0 into false, which draws nothing, where a bare 0 would be
  // printed.
  return (
    <View>
      <PlainText style={labelStyle}>Regular Price</PlainText>
      <PlainText style={[Typography.title8, styles.price, priceStyle]}>
        {inRupees(price)}
        {!!struckPrice && ' '}
        {!!struckPrice && (
          <PlainText style={[Typography.text1Strike, struckPriceStyle]}>{inRupees(struckPrice)}</PlainText>
        )}
      </PlainText>
      {percentage ? (
        <PlainText style={[Typography.title9, percentageStyle]}>{percentage}% off</PlainText>
      ) : (
        <View style={styles.noPercentage} />
      )}
    </View>
  )
}

const grey = Typography.textGrey
const green = Typography.textGreen

/**
 * `noPercentage` holds a height of 15 where the percentage line would stand, so blocks with and
 * without a discount stay close in height.
 */
const styles = StyleSheet.create({ price: { lineHeight: 22 }, noPercentage: { height: 15 } })
