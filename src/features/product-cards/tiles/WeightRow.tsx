import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { WeightAndPieces } from '@/shop/product/records'

/** Weight, pieces and servings, as far as they are known. */
export function WeightRow({ netWeight = '', unit, pieces, serves }: WeightAndPieces) {
  if (!unit && !pieces && !serves) return null
  return (
    <PlainText style={Typography.title12} testID="productWeight">
      {!!unit && (
        <PlainText testID="actualWeight">
          {netWeight} {unit}{' '}
        </PlainText>
      )}
      {!!unit && !!pieces && ' | '}
      {!!pieces && `${pieces} pieces `}
      {!!pieces && !!serves && ' | '}
      {!!serves && `serves ${serves}`}
    </PlainText>
  )
}
