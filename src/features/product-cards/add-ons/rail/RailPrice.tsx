import type { StyleProp, TextStyle } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { PriceDecision } from '@/shop/price/priceDecision'
import { inRupees } from '@/shop/price/rupees'

type Props = {
  prices: PriceDecision
  priceStyle?: StyleProp<TextStyle>
  /** What stands between the rupee sign and the amount. */
  priceGap?: '' | ' '
  showPercentage?: boolean
}

/** The price in one line, with what it was before. */
export function RailPrice({
  prices: { price, struckPrice, percentage },
  priceStyle = Typography.title8,
  priceGap = '',
  showPercentage = true,
}: Props) {
  return (
    <PlainText numberOfLines={1} style={priceStyle} testID="addon-price">
      <PlainText testID="addon-rounded-price">{inRupees(price, { gap: priceGap })}</PlainText>
      {struckPrice !== undefined && (
        <>
          {' '}
          <PlainText style={[Typography.text1Strike, Typography.textGrey]} testID="addon-price-striked">
            {inRupees(struckPrice, { gap: priceGap })}
          </PlainText>
        </>
      )}
      {!!percentage && showPercentage && (
        <>
          {' '}
          <PlainText style={[Typography.title9, Typography.textGreen]} testID="addon-discount">
            {percentage}% off
          </PlainText>
        </>
      )}
    </PlainText>
  )
}
