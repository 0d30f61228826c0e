/*
 * Draws the cuts of a raw material as a row of equal cells, and separately the chips that mark the
 * sold-out ones. `QuantityMap` and `OutOfStock` must get the same list in the same order and share
 * a parent, because the chips are matched to the cells by position alone. Both ask `isAllSoldOut`
 * first, so that single cuts are marked only while another can still be bought.
 */
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import type { RMVariation } from '@/shop/product/records'
import { isSoldOut } from '@/shop/product/stock'

/** The cuts of a raw material side by side. */
export function QuantityMap({ variants = [] }: { variants?: RMVariation[] }) {
  // With EXPRESS, OOS, EXPRESS the second cut is greyed. With OOS, OOS neither is, as the mark
  // would no longer tell them apart.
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

type Props = { title: string; subtitle: string; isOutOfStock?: boolean }

/**
 * The later entries of the style array win, so `outOfStock` replaces the font family that
 * `title10` may set.
 */
const RMMeasureBox = ({ title, subtitle, isOutOfStock = false }: Props) => (
  <View style={styles.column}>
    <PlainText
      style={[
        Typography.title10,
        isOutOfStock ? [styles.outOfStock, Typography.textGrey] : Typography.textDarkGrey,
      ]}
    >
      {title}
    </PlainText>
    <PlainText style={[Typography.text3, Typography.textGrey]}>{subtitle}</PlainText>
  </View>
)

/** Marks the cuts that are sold out, over the top edge of their cells in `QuantityMap`. */
export function OutOfStock({ data = [] }: { data?: RMVariation[] }) {
  // An empty list ends here too, because `every` is true for it.
  if (isAllSoldOut(data)) return null
  return (
    <View style={styles.chips} pointerEvents="none">
      {data.map(({ name, deliveryType }) => (
        <View key={name} style={styles.place}>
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

/** True as well when there is none. */
export const isAllSoldOut = (variations: RMVariation[]) =>
  variations.every(({ deliveryType }) => isSoldOut(deliveryType))

/**
 * `cell` and `place` both have `flex: 1`, which gives the two rows the same columns: of three
 * cuts, the second chip is centred over the middle third. `top: -9` lifts the strip above its
 * parent's upper edge, so the parent must leave room there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: 8, backgroundColor: LegacyColors.WHISPER_BLUE },
  cell: { flex: 1, marginVertical: 10, paddingHorizontal: 4 },
  divided: { borderLeftWidth: 1, borderLeftColor: LegacyColors.GREY[400] },
  column: { alignItems: 'center' },
  outOfStock: { fontFamily: 'lato-medium' },
  chips: { position: 'absolute', top: -9, left: 0, right: 0, flexDirection: 'row' },
  place: { flex: 1, alignItems: 'center' },
  chip: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: LegacyColors.GREY[400],
  },
})
