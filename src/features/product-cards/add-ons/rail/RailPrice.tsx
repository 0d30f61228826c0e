import type { StyleProp, TextStyle } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import { AppConstants } from '@/core/utils/CommonConstants'
import type { PriceDecision } from '@/shop/price/priceDecision'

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
  const inRupees = (amount: number) => `${AppConstants.rupeesSign}${priceGap}${amount}`
  return (
    <PlainText numberOfLines={1} style={priceStyle} testID="addon-price">
      <PlainText testID="addon-rounded-price">{inRupees(price)}</PlainText>
      {struckPrice !== undefined && (
        <>
          {' '}
          <PlainText style={[Typography.text1Strike, Typography.textGrey]} testID="addon-price-striked">
            {inRupees(struckPrice)}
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
