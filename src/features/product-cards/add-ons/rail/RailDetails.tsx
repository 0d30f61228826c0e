import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { ListingVariant } from '../../data/records'
import { RailAvailability } from './RailAvailability'
import { RailPrice } from './RailPrice'
import { RailWeight } from './RailWeight'

export type RailLook = {
  nameStyle?: StyleProp<TextStyle>
  weightStyle?: StyleProp<TextStyle>
  priceStyle?: StyleProp<TextStyle>
  /** What stands between the rupee sign and the amount. */
  priceGap?: '' | ' '
}

type Props = RailLook & { product: ListingVariant; style?: StyleProp<ViewStyle> }

/** What a small card says about its product. */
export function RailDetails({ product, nameStyle, weightStyle, priceStyle, priceGap, style }: Props) {
  return (
    <View style={[styles.column, style]} testID="addon-product-details">
      <View style={styles.words}>
        <PlainText numberOfLines={2} style={[Typography.title8, nameStyle]} testID="addon-product-name">
          {product.merchandiseName}
        </PlainText>
        <RailWeight of={product.weightAndPieces} weightStyle={weightStyle} />
        <RailPrice product={product} priceStyle={priceStyle} priceGap={priceGap} />
      </View>
      <RailAvailability product={product} />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { justifyContent: 'space-between', gap: 4 },
  words: { gap: 4 },
})
