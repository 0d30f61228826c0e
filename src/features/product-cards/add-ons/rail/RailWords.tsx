import type { StyleProp, TextStyle } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { PriceDecision } from '@/shop/price/priceDecision'
import { inRupees } from '@/shop/price/rupees'
import type { WeightAndPieces } from '@/shop/product/records'

type PriceProps = {
  prices: PriceDecision
  priceStyle?: StyleProp<TextStyle>
  /** What stands between the rupee sign and the amount. */
  priceGap?: '' | ' '
  showPercentage?: boolean
}

export function RailPrice({
  prices: { price, struckPrice, percentage },
  priceStyle = Typography.title8,
  priceGap = '',
  showPercentage = true,
}: PriceProps) {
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

export type WeightLine = {
  weight?: string
  /** What stands after the weight. What is missing takes no bar. */
  others: (string | number | false | undefined)[]
  bar?: ' | ' | ' • '
}

/** Weight, pieces and servings, as far as they are known. */
export const weightLineOf = ({ displayWeight, pieces, serves }: WeightAndPieces = {}): WeightLine => ({
  weight: displayWeight?.value,
  others: [pieces && `${pieces} pieces`, serves && `Serves ${serves}`],
})

type WeightProps = WeightLine & { weightStyle?: StyleProp<TextStyle> }

export function RailWeight({ weight, others, bar = ' | ', weightStyle }: WeightProps) {
  const known = others.filter(Boolean)
  return (
    <PlainText
      numberOfLines={1}
      style={[Typography.text2, Typography.textGrey]}
      testID="addon-product-weight-pieces"
    >
      <PlainText style={weightStyle}>{weight}</PlainText>
      {!!weight && known.length > 0 && bar}
      {known.join(bar)}
    </PlainText>
  )
}
