/*
 * Draws one product of the shipment as a tile with its picture, name, weight, quantity and price.
 * The grey flag changes the picture and the text colours together, and the layout differs slightly
 * when the tile stands alone.
 */
import { View } from 'react-native'
import { GrayScale } from '@/components/media/GrayScale'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { ProductPicture } from '@/shop/product/ProductPicture'
import type { ShipmentItem } from '../data/records'

type Props = {
  /** One that was taken out of the shipment is drawn in grey. */
  shipmentItem: ShipmentItem & { isGrayOutItem?: boolean }
  grossWeightExperimentEnable?: boolean
  /** Alone in its card, it takes the whole width. */
  isFullWidth: boolean
}

/**
 * Gross weight needs the switch and both of its parts; otherwise the plain product weight is
 * shown. The parts are joined with nothing between them: '520 g' and ' gross' give '520 g gross',
 * so a space has to come with the data.
 */
const weightOf = (
  { displayWeight, displayWeightMessage, productWeight = '' }: ShipmentItem,
  isGross = false,
) => (isGross && displayWeight && displayWeightMessage ? displayWeight + displayWeightMessage : productWeight)

export function OrderSummaryItem({ shipmentItem, grossWeightExperimentEnable, isFullWidth }: Props) {
  const { productImage, productName, productQuantity, promotionalProductText, price, isGrayOutItem } =
    shipmentItem
  const ink = isGrayOutItem ? '$grey1' : '$textPrimary'
  const picture = (
    <ProductPicture
      testID="orderedProductImage"
      url={productImage}
      contentFit="cover"
      style={styles.picture}
    />
  )
  // A quantity of 2 adds ' x 2 qty', and 0 or none adds nothing. Promotional text takes the place
  // of the price. The price is compared with null, not tested for truth, so an item at 0 still
  // shows '₹ 0'.
  return (
    <View testID="orderedProductSummary" style={styles.tile}>
      {isGrayOutItem ? <GrayScale>{picture}</GrayScale> : picture}
      <View style={styles.words}>
        <Text
          testID="orderedProductName"
          variant="text2"
          color={ink}
          numberOfLines={2}
          style={!isFullWidth && styles.name}
        >
          {productName}
        </Text>
        <View style={styles.foot}>
          <Text
            testID="orderedProductWgt"
            variant="text2"
            color={isGrayOutItem ? '$grey1' : '$grey8'}
            flexShrink={1}
          >
            {weightOf(shipmentItem, grossWeightExperimentEnable)}
            {!!productQuantity && ` x ${productQuantity} qty`}
          </Text>
          <Text testID="orderedProductPrice" variant="text2" color={ink}>
            {promotionalProductText || (price != null && `₹ ${price}`)}
          </Text>
        </View>
      </View>
    </View>
  )
}

/**
 * In the sideways list a tile has no outer width to fill, so minWidth sets its least size and the
 * cap on the name makes long names wrap instead of widening the tile.
 */
const styles = tokenStyles({
  tile: {
    minWidth: 230,
    flexDirection: 'row',
    gap: '$2',
    padding: '$2',
    borderWidth: 1,
    borderColor: '$grey7',
    borderRadius: '$12',
    backgroundColor: '$white',
  },
  picture: { width: 54, height: 54, borderRadius: '$8' },
  words: { flex: 1, justifyContent: 'space-between' },
  name: { maxWidth: 150 },
  foot: { flexDirection: 'row', justifyContent: 'space-between', gap: '$3' },
})
