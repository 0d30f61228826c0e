import type { StyleProp, TextStyle } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { WeightAndPieces } from '@/shop/product/records'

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

type Props = WeightLine & { weightStyle?: StyleProp<TextStyle>; style?: StyleProp<TextStyle> }

export function RailWeight({ weight, others, bar = ' | ', weightStyle, style = grey }: Props) {
  const known = others.filter(Boolean)
  return (
    <PlainText numberOfLines={1} style={[Typography.text2, style]} testID="addon-product-weight-pieces">
      <PlainText style={weightStyle}>{weight}</PlainText>
      {!!weight && known.length > 0 && bar}
      {known.join(bar)}
    </PlainText>
  )
}

const grey = Typography.textGrey
