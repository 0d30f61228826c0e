import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import Divider from '@/components/divider/Divider'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { VerticalList } from '@/components/vertical-list/VerticalList'
import { useEventProps } from '@/core/navigation/useEventProps'
import { sellingPrice } from '@/shop/price/priceDecision'
import { inRupees, wholeRupees } from '@/shop/price/rupees'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import type { AssociatedVariantGroup, ListingVariant } from '@/shop/product/records'
import { availabilityOf } from '@/shop/product/stock'
import { priceContext } from '../../analytics/cardEvents'
import { addOnEvents } from '../addOnEvents'
import type { OfferedAssociation } from '../data/addOns'
import { RailControl, type RailSteps } from '../rail/RailControl'
import { RailPrice, RailWeight, weightLineOf } from '../rail/RailWords'

export const VerticalListWidget = ({ associatedData, associatedVariant }: OfferedAssociation) => (
  <View style={styles.frame}>
    <PlainText style={Typography.title6}>{associatedData.associationTitle}</PlainText>
    <VerticalList
      isCollapsible
      data={associatedVariant}
      keyExtractor={({ item, index }) => item.products?.[0]?.variantId ?? index}
      renderItem={({ item, index }) => <AssociateItem associatedVariant={item} index={index} />}
      Divider={<Divider style={styles.divider} />}
      containerStyle={styles.card}
    />
  </View>
)

type Props = { associatedVariant: AssociatedVariantGroup; index: number }

/** One row of the list, for the first product of its group. */
function AssociateItem({ associatedVariant: { products, pricingId }, index }: Props) {
  const [product] = products ?? []
  return product ? <Row product={product} pricingId={pricingId} index={index} /> : null
}

function Row({
  product,
  pricingId = 'NA',
  index,
}: {
  product: ListingVariant
  pricingId?: string
  index: number
}) {
  const eventProps = useEventProps()
  const seen = useEffectEvent(() => addOnEvents.seenInSheet(product, index, eventProps))
  useEffect(() => seen(), [])

  if (product.pricingMessaging) {
    const context = { ...priceContext(product), price_id: pricingId }
    return (
      <AssociatedItemPricingMessageView
        product={product}
        onAdd={(quantity) => addOnEvents.added(product, quantity, eventProps, context)}
      />
    )
  }
  return (
    <AssociatedItemView
      product={product}
      onAdd={(quantity) => {
        addOnEvents.tellHost(product, index)
        addOnEvents.added(product, quantity, eventProps)
      }}
    />
  )
}

const AssociatedItemView = ({ product, onAdd }: RailSteps & { product: ListingVariant }) => (
  <View style={styles.row} testID="addon-row">
    <View style={[styles.column, styles.words]}>
      <PlainText numberOfLines={1} style={Typography.title9}>
        {product.merchandiseName}
      </PlainText>
      <RailWeight {...weightLineOf(product.weightAndPieces)} />
      <AvailabilityModule {...availabilityOf(product)} />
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

type MessageRowProps = RailSteps & { product: ListingVariant }

/** A row whose price comes with a message, such as "For you". */
function AssociatedItemPricingMessageView({ product, onAdd }: MessageRowProps) {
  const { mrp, price, label } = product.pricingMessagingData ?? {}
  return (
    <View style={styles.tallRow} testID="addon-row">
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
        <AvailabilityModule {...availabilityOf(product)} />
        <RailControl product={product} onAdd={onAdd} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { margin: 16, gap: 12 },
  card: { borderRadius: 12, backgroundColor: LegacyColors.WHITE },
  divider: { marginHorizontal: 10 },
  row: { flexDirection: 'row', gap: 8, height: 60, margin: 10 },
  column: { justifyContent: 'space-between' },
  words: { flex: 1 },
  prices: { alignItems: 'flex-end' },
  tallRow: { margin: 10 },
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
