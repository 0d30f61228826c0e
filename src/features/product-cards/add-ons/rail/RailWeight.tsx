import type { StyleProp, TextStyle } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { WeightAndPieces } from '../../data/records'

type Props = { of?: WeightAndPieces; weightStyle?: StyleProp<TextStyle>; style?: StyleProp<TextStyle> }

/** Weight, pieces and servings, as far as they are known, in one line. */
export function RailWeight({ of: { displayWeight, pieces, serves } = {}, weightStyle, style = grey }: Props) {
  const weight = displayWeight?.value
  const others = [pieces && `${pieces} pieces`, serves && `Serves ${serves}`].filter(Boolean)
  return (
    <PlainText numberOfLines={1} style={[Typography.text2, style]} testID="addon-product-weight-pieces">
      <PlainText style={weightStyle}>{weight}</PlainText>
      {weight && others.length > 0 && ' | '}
      {others.join(' | ')}
    </PlainText>
  )
}

const grey = Typography.textGrey
