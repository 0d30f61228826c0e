import { StyleSheet } from 'react-native'
import { color } from '@/components/tokens/color'
import { ATCButton, ButtonSize } from '@/features/product-cards/atc/ATCButton'
import { useItem, withFrameworkItem } from '@/framework/tracking/useItem'
import { useIsInCart } from '@/shop/cart/useCart'
import { getActiveConfig, useExperimentConfig } from '@/shop/journeys/journeyExperiments'
import { Journey } from '@/shop/journeys/journeys'
import { openProduct } from '@/shop/navigation/openProduct'
import { toNumber } from '@/shop/price/rupees'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import { availabilityOf } from '@/shop/product/stock'
import { DiscountBadge, QuickAddCard, QuickAddWeight } from '@/shop/quick-add/QuickAddCard'
import { QuickAddPrice } from '@/shop/quick-add/QuickAddPrice'
import { cardStep, onceAnswered, pricedProduct } from '../../analytics/pdpEvents'
import type { RailProduct } from '../../data/recommendedProducts'

export const RecommendedCard = withFrameworkItem(({ product }: { product: RailProduct }) => {
  const { variantId, displayName, discountPercentage, hasMemberPrice, journey } = product
  const { itemAnalytics } = useItem({
    id: variantId || 'NA',
    type: 'product_card',
    baseContextValues: {
      product: { productId: variantId, productName: displayName, ...pricedProduct(product, hasMemberPrice) },
    },
  })
  const onStep = onceAnswered((step) => itemAnalytics.sendInteractionEvent(cardStep(step)))
  const price = hasMemberPrice
    ? product.orvantaProductDetails?.effectivePrice
    : (product.discountedPrice ?? product.basePrice)
  const isOffered = useIsInCart(variantId, price !== undefined)
  const config = getActiveConfig(useExperimentConfig(journey), journey)

  return (
    <QuickAddCard
      name={displayName}
      nameLines={2}
      nameStyle={styles.name}
      image={product.media?.thumbnail?.url}
      badge={toNumber(discountPercentage) > 0 && <DiscountBadge>{discountPercentage}% off</DiscountBadge>}
      control={
        isOffered && (
          <ATCButton
            productId={variantId}
            onStep={onStep}
            size={ButtonSize.COMPACT_LOW}
            atcButtonStyle={styles.control}
          />
        )
      }
      weight={
        <QuickAddWeight
          weight={product.productWeight?.value?.min}
          uom={product.productWeight?.uom}
          others={[!!product.pieces && `${product.pieces} Pieces`]}
        />
      }
      onPress={() =>
        openProduct(variantId, {
          previousPageSource: 'Fns_PDP',
          previousPageSourceInfo: variantId,
          // Other products have no experiment that could send them to these pages.
          isRNPDPEnabled: journey !== Journey.NULL && config?.isRNPDPEnabled,
        })
      }
    >
      <QuickAddPrice
        price={price}
        struckPrice={product.basePrice}
        cashback={product.orvantaProductDetails?.cashbackAmount}
        kind={hasMemberPrice ? 'member' : 'default'}
      />
      <AvailabilityModule
        {...availabilityOf(product)}
        containerStyle={styles.delivery}
        iconStyle={styles.deliveryIcon}
        textStyle={styles.deliveryText}
      />
    </QuickAddCard>
  )
})

const styles = StyleSheet.create({
  name: { minHeight: 34 },
  control: { backgroundColor: color.creamyWhite },
  delivery: { marginTop: 8 },
  deliveryIcon: { marginRight: 2 },
  deliveryText: { fontSize: 10, color: color.grey1 },
})
