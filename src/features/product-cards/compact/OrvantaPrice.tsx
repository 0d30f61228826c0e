import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import type { ListingVariant } from '@/shop/product/records'
import { priceDecision } from '@/shop/price/priceDecision'
import { inRupees } from '@/shop/price/rupees'
import { OrvantaIngress } from './OrvantaIngress'

/** The price for members beside the regular one, in the little room of a compact tile. */
export function OrvantaPrice({ item }: { item: ListingVariant }) {
  const { price, struckPrice, percentage } = priceDecision(item)
  return (
    <View style={styles.row}>
      <OrvantaIngress item={item} />
      <View style={styles.divider} />
      <View style={styles.regular}>
        <Text variant="text3">Regular Price</Text>
        <Text variant="title8">
          {inRupees(price)}
          {struckPrice !== undefined && ' '}
          {struckPrice !== undefined && (
            <Text variant="text2" color="$grey1" striked>
              {inRupees(struckPrice)}
            </Text>
          )}
        </Text>
        {percentage !== undefined && (
          <Text variant="title10" color="$leafGreen1">
            {percentage}% off
          </Text>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  divider: { width: 1, height: '90%', marginHorizontal: 8, backgroundColor: color.grey4 },
  regular: { flexShrink: 1 },
})
