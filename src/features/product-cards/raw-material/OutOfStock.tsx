/*
 * Draws a strip of chips meant to lie over a row of cuts, with one equal cell for each cut and a
 * chip in the cells of those sold out. It draws nothing when no cut is left to buy or the list is
 * empty.
 */
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import type { RMVariation } from '@/shop/product/records'
import { isSoldOut } from '@/shop/product/stock'
import { isAllSoldOut } from './variations'

/** Marks the cuts that are sold out, over the top edge of their cells in `QuantityMap`. */
export function OutOfStock({ data = [] }: { data?: RMVariation[] }) {
  if (isAllSoldOut(data)) return null
  // Cuts in stock keep an empty cell; without it the chips would slide away from their cuts.
  // Touches pass through the strip.
  return (
    <View style={styles.row} pointerEvents="none">
      {data.map(({ name, deliveryType }) => (
        <View key={name} style={styles.cell}>
          {isSoldOut(deliveryType) && (
            <PlainText style={[Typography.text3, styles.chip]} numberOfLines={1}>
              Out of stock
            </PlainText>
          )}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', top: -9, left: 0, right: 0, flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center' },
  chip: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: LegacyColors.GREY[400],
  },
})
