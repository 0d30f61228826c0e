import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import type { ListingVariant } from '@/shop/product/records'
import { inRupees, wholeRupees } from '@/shop/price/rupees'
import { RailAvailability } from '../rail/RailAvailability'
import { RailControl, type RailSteps } from '../rail/RailControl'
import { RailWeight, weightLineOf } from '../rail/RailWeight'

type Props = RailSteps & { product: ListingVariant }

/** A row whose price comes with a message, such as "For you". */
export function AssociatedItemPricingMessageView({ product, onAdd }: Props) {
  const { mrp, price, label } = product.pricingMessagingData ?? {}
  return (
    <View style={styles.row} testID="addon-row">
      <View style={styles.line}>
        <PlainText numberOfLines={1} style={[Typography.title9, styles.name]}>
          {product.merchandiseName}
        </PlainText>
        <PlainText style={[Typography.text1Strike, Typography.textGrey]}>
          {inRupees(wholeRupees(mrp))}
        </PlainText>
        <PlainText style={styles.chip}>{inRupees(wholeRupees(price))}</PlainText>
      </View>
      <View style={styles.line}>
        <RailWeight {...weightLineOf(product.weightAndPieces)} />
        <PlainText numberOfLines={1} style={[Typography.title11, Typography.textGreen, styles.label]}>
          {label}
        </PlainText>
      </View>
      <View style={[styles.line, styles.foot]}>
        <RailAvailability product={product} />
        <RailControl product={product} onAdd={onAdd} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { margin: 10 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flex: 1 },
  chip: {
    ...Typography.title8,
    color: color.textPrimary,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: LegacyColors.GREEN[400],
  },
  label: { width: 96, textAlign: 'right' },
  foot: { marginTop: 13 },
})
