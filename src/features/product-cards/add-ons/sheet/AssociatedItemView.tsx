import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { ListingVariant } from '@/shop/product/records'
import { sellingPrice } from '@/shop/price/priceDecision'
import { RailAvailability } from '../rail/RailAvailability'
import { RailControl, type RailSteps } from '../rail/RailControl'
import { RailPrice } from '../rail/RailPrice'
import { RailWeight, weightLineOf } from '../rail/RailWeight'

export const AssociatedItemView = ({ product, onAdd }: RailSteps & { product: ListingVariant }) => (
  <View style={styles.row} testID="addon-row">
    <View style={[styles.column, styles.words]}>
      <PlainText numberOfLines={1} style={Typography.title9}>
        {product.merchandiseName}
      </PlainText>
      <RailWeight {...weightLineOf(product.weightAndPieces)} />
      <RailAvailability product={product} />
    </View>
    <View style={[styles.column, styles.prices]}>
      <RailPrice
        prices={sellingPrice(product)}
        priceStyle={Typography.title9}
        priceGap=" "
        showPercentage={false}
      />
      <RailControl product={product} onAdd={onAdd} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, height: 60, margin: 10 },
  column: { justifyContent: 'space-between' },
  words: { flex: 1 },
  prices: { alignItems: 'flex-end' },
})
