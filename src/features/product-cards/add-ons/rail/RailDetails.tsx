import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { ListingVariant } from '@/shop/product/records'
import { type PriceDecision, sellingPrice } from '@/shop/price/priceDecision'
import { RailAvailability } from './RailAvailability'
import { RailPrice } from './RailPrice'
import { RailWeight, type WeightLine, weightLineOf } from './RailWeight'

export type RailLook = {
  prices?: PriceDecision
  weightLine?: WeightLine
  nameStyle?: StyleProp<TextStyle>
  weightStyle?: StyleProp<TextStyle>
  priceStyle?: StyleProp<TextStyle>
  /** What stands between the rupee sign and the amount. */
  priceGap?: '' | ' '
}

type Props = RailLook & { product: ListingVariant; style?: StyleProp<ViewStyle> }

/** What a small card says about its product. */
export function RailDetails({
  product,
  prices = sellingPrice(product),
  weightLine = weightLineOf(product.weightAndPieces),
  nameStyle,
  weightStyle,
  priceStyle,
  priceGap,
  style,
}: Props) {
  return (
    <View style={[styles.column, style]} testID="addon-product-details">
      <View style={styles.words}>
        <PlainText numberOfLines={2} style={[Typography.title8, nameStyle]} testID="addon-product-name">
          {product.merchandiseName}
        </PlainText>
        <RailWeight {...weightLine} weightStyle={weightStyle} />
        <RailPrice prices={prices} priceStyle={priceStyle} priceGap={priceGap} />
      </View>
      <RailAvailability product={product} />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { justifyContent: 'space-between', gap: 4 },
  words: { gap: 4 },
})
