/*
 * Writes a product's price as one text. Without a struck price that is a single amount; with one,
 * the price to pay, the struck price and the rounded percentage follow each other and wrap
 * together.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { Amount } from '@/shop/product/records'
import { priceDecision } from '@/shop/price/priceDecision'
import { inRupees } from '@/shop/price/rupees'

type Props = {
  basePrice?: Amount
  discountPrice?: Amount
  discountPercentage?: Amount
  style?: StyleProp<TextStyle>
}

export function DefaultPriceModule({ basePrice, discountPrice, discountPercentage, style }: Props) {
  // priceDecision calls the field discountedPrice, so discountPrice is renamed on the way in.
  const { price, struckPrice, percentage } = priceDecision(
    { basePrice, discountedPrice: discountPrice, discountPercentage },
    { percentage: 'rounded' },
  )
  if (struckPrice === undefined) {
    return (
      <PlainText style={[Typography.title6, style]} testID="basePrice">
        {inRupees(price)}
      </PlainText>
    )
  }
  // The caller's style comes after title6 and wins over it, while the struck price and the
  // percentage keep what their own styles set.
  return (
    <PlainText style={[Typography.title6, style]}>
      <PlainText testID="discountPrice">{inRupees(price)}</PlainText>
      {'  '}
      <PlainText style={[Typography.text1Strike, Typography.textGrey]} testID="productPrice">
        {inRupees(struckPrice)}
      </PlainText>
      {'  '}
      <PlainText style={[Typography.title9, Typography.textGreen]} testID="discountPercentage">
        {percentage}% off
      </PlainText>
    </PlainText>
  )
}
