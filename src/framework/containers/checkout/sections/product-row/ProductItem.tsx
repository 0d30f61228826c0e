import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { GrayScale } from '@/components/media/GrayScale'
import { across, color } from '@/components/tokens/color'
import { withFrameworkItem } from '@/framework/tracking/useItem'
import { asNumber } from '@/shop/price/rupees'
import { type Product, ProductDeliveryType, ProductType } from '@/shop/product/cartProduct'
import { ProductPicture } from '@/shop/product/ProductPicture'
import { useProductItem } from '@/shop/product/useProductItem'
import { ButtonType, type RowActions } from './ButtonType'
import { ProductDetails } from './ProductDetails'
import { ProductPricing } from './ProductPricing'

type Props = {
  product: Product
  /** Without them the row only shows how many there are. */
  actions?: RowActions
}

const gifts: (string | undefined)[] = [ProductType.SAMPLING, ProductType.COMPLEMENTARY]
const nothing = async () => false

/** A line of the cart, with what the customer can do about it. */
export const ProductItem = withFrameworkItem(function ProductItem({ product, actions }: Props) {
  const { deliveryType, productType, locked, finalPrice, priceWithDiscount } = product
  const { itemAnalytics, ...steps } = useProductItem(product, {
    addToCart: actions?.addToCart ?? nothing,
    removeFromCart: actions?.removeProduct ?? nothing,
    details: { discountedPrice: asNumber(finalPrice), price: asNumber(priceWithDiscount) },
  })
  const isGiveAway = gifts.includes(productType)
  const isGrey =
    deliveryType === ProductDeliveryType.OOS || (productType === ProductType.LIQUIDATION && locked)
  const Frame = isGrey ? GrayScale : View
  const ground = groundOf(product, isGiveAway)

  return (
    <View testID="cartRow" style={styles.row}>
      {ground && <LinearGradient colors={ground} {...across} style={StyleSheet.absoluteFill} />}
      <Frame>
        <ProductPicture url={product.image} contentFit="cover" style={styles.picture} />
      </Frame>
      <ProductDetails
        product={product}
        isCounted={!actions}
        isGiveAway={isGiveAway}
        onOrvantaIngressPress={actions?.onOrvantaIngressPress}
      />
      <ProductPricing product={product} isGiveAway={isGiveAway}>
        {actions && (
          <ButtonType product={product} actions={actions} steps={steps} itemAnalytics={itemAnalytics} />
        )}
      </ProductPricing>
    </View>
  )
})

const { white, leafGreen8, leafGreen9, backgroundRed, yolkYellow5 } = color

/** What sets a row apart. An ordinary one has none. */
function groundOf({ deliveryType, locked, ...product }: Product, isGiveAway: boolean) {
  if (isGiveAway) {
    if (deliveryType === ProductDeliveryType.MCV_ERROR) return [white, backgroundRed, white] as const
    return [white, deliveryType === ProductDeliveryType.OOS ? leafGreen9 : leafGreen8, white] as const
  }
  if (locked) return [white, '#EEEEEEDB', white] as const
  if (product.isFreeProduct && Number(product.finalDiscountedPercentage) === 100) {
    return [yolkYellow5, white, yolkYellow5] as const
  }
  return undefined
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, padding: 12 },
  picture: { width: 52, height: 52, borderRadius: 8 },
})
