import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { inRupees, toNumber } from '@/shop/price/rupees'
import { type Product, ProductDeliveryType, ProductType } from '@/shop/product/cartProduct'

const { OOS, ALL_SLOTS_FULL, MCV_ERROR } = ProductDeliveryType

type Props = {
  product: Product
  isGiveAway: boolean
  /** The row's control, below the price. */
  children: ReactNode
}

/** What a line of the cart costs, as long as it can be ordered. */
export function ProductPricing({ product, isGiveAway, children }: Props) {
  const { deliveryType, productType, locked, finalPrice, priceWithDiscount, statusLabel } = product
  const isSoldOut = deliveryType === OOS
  const isFree = isGiveAway || finalPrice === 0
  const isGreen = isFree && !locked && deliveryType !== MCV_ERROR
  const isStruck = !!priceWithDiscount && toNumber(priceWithDiscount) !== toNumber(finalPrice)
  const price = isFree ? statusLabel || 'FREE' : inRupees(finalPrice)

  return (
    <View style={[styles.column, isSoldOut && styles.centred]}>
      {!isSoldOut && deliveryType !== ALL_SLOTS_FULL && !!price && (
        <View style={styles.prices}>
          {isStruck && (
            <Text variant="text3" color="$grey1" striked>
              {inRupees(priceWithDiscount)}
            </Text>
          )}
          <Text variant="title10" color={isGreen ? '$leafGreen1' : '$smokeyGreyLight'} testID="cartRowPrice">
            {price}
          </Text>
        </View>
      )}
      {isSoldOut && productType === ProductType.SAMPLING && (
        <Text variant="title10" color="$smokeyGreyLight">
          Out of Stock
        </Text>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { height: 52, alignItems: 'flex-end', justifyContent: 'space-between' },
  centred: { justifyContent: 'center' },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 4 },
})
