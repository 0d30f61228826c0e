/*
 * Lays out the price row of a card for membership pricing: the members' price, a thin divider, the
 * regular price, and the card's control at the far end. The control receives the props unchanged,
 * while the prices are read from `item`.
 */
import { StyleSheet, View } from 'react-native'
import LegacyColors from '@/components/tokens/LegacyColors'
import { CardControl, type PriceBlockProps } from '../CardControl'
import { OrvantaIngress } from './OrvantaIngress'
import { OrvantaRegularPrice } from './OrvantaRegularPrice'

/**
 * Counts characters, not rupees: 1299 has four and keeps the divider's margin of 10, while 12999
 * has five and narrows it to 5 on both sides.
 */
const LONG_PRICE = 5

/** The price for members beside the one for everybody. */
export function OrvantaPriceModule(props: PriceBlockProps) {
  const { item } = props
  // A missing price becomes an empty text of length 0, so the wide margin applies.
  const effectivePrice = String(item.orvantaProductDetails?.effectivePrice ?? '')
  return (
    <View style={styles.ends}>
      <View style={styles.prices}>
        <OrvantaIngress item={item} />
        <View style={[styles.divider, effectivePrice.length >= LONG_PRICE && styles.closeDivider]} />
        <OrvantaRegularPrice
          basePrice={item.basePrice}
          discountedPrice={item.discountedPrice}
          discountPercentage={item.discountPercentage}
        />
      </View>
      <CardControl {...props} />
    </View>
  )
}

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 4, marginTop: 4 },
  prices: { flexShrink: 1, flexDirection: 'row', alignItems: 'flex-start' },
  divider: { width: 1, height: 41, marginHorizontal: 10, backgroundColor: LegacyColors.GREY[400] },
  closeDivider: { marginHorizontal: 5 },
})
