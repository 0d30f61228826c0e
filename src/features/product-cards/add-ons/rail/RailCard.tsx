import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { type PriceDecision, sellingPrice } from '@/shop/price/priceDecision'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import { ProductPicture } from '@/shop/product/ProductPicture'
import type { ListingVariant } from '@/shop/product/records'
import { availabilityOf } from '@/shop/product/stock'
import { RailControl, type RailSteps } from './RailControl'
import { RailPrice, RailWeight, type WeightLine, weightLineOf } from './RailWords'

export type RailCardProps = RailSteps &
  RailLook & { product: ListingVariant; pictureUrl?: string; width: number }

const CONTROL_WIDTH = 40

/** A small white card: the words on the left, the picture with the control on the right. */
export function RailCard({ product, pictureUrl, width, onAdd, onRemove, ...look }: RailCardProps) {
  return (
    <View style={[styles.card, { width }]} testID="addon-product-container">
      <RailDetails product={product} style={styles.beside} {...look} />
      <View style={styles.pictureBox}>
        <ProductPicture url={pictureUrl} contentFit="cover" style={styles.picture} />
        <RailControl
          product={product}
          width={CONTROL_WIDTH}
          style={styles.atCorner}
          onAdd={onAdd}
          onRemove={onRemove}
        />
      </View>
    </View>
  )
}

/** The same with the picture above the words, and no frame. */
export function TallRailCard({
  product,
  pictureUrl,
  width,
  pictureSize,
  onAdd,
  onRemove,
  ...look
}: RailCardProps & { pictureSize: { width: number; height: number } }) {
  return (
    <View style={{ width }} testID="addon-product-container">
      <View style={pictureSize}>
        <ProductPicture
          url={pictureUrl}
          contentFit="cover"
          style={[pictureSize, styles.above]}
          testID="addon-product-image"
        />
        <RailControl
          product={product}
          width={CONTROL_WIDTH}
          style={styles.overCorner}
          onAdd={onAdd}
          onRemove={onRemove}
        />
      </View>
      <RailDetails product={product} style={styles.below} {...look} />
    </View>
  )
}

type RailLook = {
  prices?: PriceDecision
  weightLine?: WeightLine
  nameStyle?: StyleProp<TextStyle>
  weightStyle?: StyleProp<TextStyle>
  priceStyle?: StyleProp<TextStyle>
  /** What stands between the rupee sign and the amount. */
  priceGap?: '' | ' '
}

type DetailsProps = RailLook & { product: ListingVariant; style?: StyleProp<ViewStyle> }

function RailDetails({
  product,
  prices = sellingPrice(product),
  weightLine = weightLineOf(product.weightAndPieces),
  nameStyle,
  weightStyle,
  priceStyle,
  priceGap,
  style,
}: DetailsProps) {
  return (
    <View style={[styles.column, style]} testID="addon-product-details">
      <View style={styles.texts}>
        <PlainText numberOfLines={2} style={[Typography.title8, nameStyle]} testID="addon-product-name">
          {product.merchandiseName}
        </PlainText>
        <RailWeight {...weightLine} weightStyle={weightStyle} />
        <RailPrice prices={prices} priceStyle={priceStyle} priceGap={priceGap} />
      </View>
      <AvailabilityModule {...availabilityOf(product)} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    minHeight: 138,
    padding: 12,
    borderRadius: 12,
    backgroundColor: LegacyColors.WHITE,
    shadowColor: LegacyColors.BLACK,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.1,
    shadowRadius: 4,
    elevation: 2,
  },
  beside: { flex: 1 },
  pictureBox: { width: 86, height: 106 },
  picture: { width: 86, height: 86, borderRadius: 12 },
  atCorner: { position: 'absolute', right: 0, bottom: 0 },
  above: { borderRadius: 12 },
  overCorner: { position: 'absolute', right: -8, bottom: -8 },
  below: { marginTop: 8 },
  column: { justifyContent: 'space-between', gap: 4 },
  texts: { gap: 4 },
})
