import { StyleSheet, View } from 'react-native'
import LegacyColors from '@/components/tokens/LegacyColors'
import type { RMVariation } from '@/shop/product/records'
import { isSoldOut } from '@/shop/product/stock'
import { RMMeasureBox } from './RMMeasureBox'
import { isAllSoldOut } from './variations'

/** The cuts of a raw material side by side. */
export function QuantityMap({ variants = [] }: { variants?: RMVariation[] }) {
  const isEveryOneOut = isAllSoldOut(variants)
  return (
    <View style={styles.row}>
      {variants.map(({ name = '', value = '', deliveryType }, index) => (
        <View key={name} style={[styles.cell, index > 0 && styles.divided]}>
          <RMMeasureBox
            title={name}
            subtitle={value}
            isOutOfStock={isSoldOut(deliveryType) && !isEveryOneOut}
          />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: 8, backgroundColor: LegacyColors.WHISPER_BLUE },
  cell: { flex: 1, marginVertical: 10, paddingHorizontal: 4 },
  divided: { borderLeftWidth: 1, borderLeftColor: LegacyColors.GREY[400] },
})
