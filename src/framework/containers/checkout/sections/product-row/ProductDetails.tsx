import { Pressable, StyleSheet, View } from 'react-native'
import { ChevronDown } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { type Product, ProductType } from '@/shop/product/cartProduct'

type Props = {
  product: Product
  /** Says how many there are, where nothing else does. */
  isCounted: boolean
  isGiveAway: boolean
  onOrvantaIngressPress?: () => void
}

/** What a line of the cart is. The words of a membership lead to its plans. */
export function ProductDetails({ product, isCounted, isGiveAway, onOrvantaIngressPress }: Props) {
  const isOrvanta = product.productType === ProductType.DIGITAL
  const subTitle = product.nudgeMessage ?? product.orvantaBenefit
  const details = isOrvanta ? product.subprogramName : weightOf(product, isCounted)
  const guidance = isGiveAway && product.guidanceMessage

  return (
    <View style={styles.block}>
      <View>
        <Text variant="title11" color="$smokeyGreyLight" numberOfLines={2} style={styles.title}>
          {product.productName}
        </Text>
        {!!subTitle && (
          <Text variant="text3" color={isOrvanta ? '$grey1' : '$maroon3'} numberOfLines={1}>
            {subTitle}
          </Text>
        )}
      </View>
      <Pressable
        role={isOrvanta ? 'button' : undefined}
        disabled={!isOrvanta}
        hitSlop={5}
        onPress={onOrvantaIngressPress}
        style={styles.details}
      >
        <Text variant="text3" color="$grey1" flexShrink={guidance ? 0 : 1}>
          {details}
        </Text>
        {!!guidance && (
          <Text variant="title11" color="$leafGreen1" numberOfLines={1} flexShrink={1}>
            <Text variant="text3" color="$grey1">
              {'|  '}
            </Text>
            {guidance}
          </Text>
        )}
        {isOrvanta && <ChevronDown size={12} color={color.heartyRed} />}
      </Pressable>
    </View>
  )
}

function weightOf({ weightAndPieceDetails = {}, quantity }: Product, isCounted: boolean) {
  const { value, unit, uom } = weightAndPieceDetails
  const weight = `${value || 'N/A'} ${unit || uom?.toLowerCase() || 'unit'}`
  return isCounted ? `${weight} x ${quantity ?? 1}qty` : weight
}

const styles = StyleSheet.create({
  block: { flex: 1, height: 52, justifyContent: 'space-between' },
  title: { fontSize: 11, lineHeight: 13 },
  details: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
})
