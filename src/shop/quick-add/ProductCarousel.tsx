import { StyleSheet, View } from 'react-native'
import SectionTitle from '@/components/section-title/SectionTitle'
import { color } from '@/components/tokens/color'
import { AppConstants } from '@/core/utils/CommonConstants'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { AnalyticsContainerType, type ImpressionType } from '@/framework/tracking/vocabulary'
import type { Product } from '@/shop/product/cartProduct'
import { CardRail } from './CardRail'
import { QuickAddProduct } from './QuickAddProduct'

type Props = {
  products: Product[]
  /** Takes how many the cart shall hold. True when it does. */
  addToCart: (product: { productId: string; quantity: number }) => Promise<boolean>
  /** Takes one away. */
  removeProduct: (productId: string) => Promise<boolean>
  notifyProduct?: (product: Product) => Promise<boolean>
  onPress?: (product: Product) => void
  onLockPress?: () => void
  onDisablePress?: (product: Product) => void
  title?: string
  subTitle?: string
  hasunderline?: boolean
  buttonText?: string
  onButtonPress?: () => void
  /** So many cards stand one above the other, as long as that leaves enough of them side by side. */
  rowCount?: number
  titleLines?: number
  hasIndicator?: boolean
  ground?: string
  widget?: { widgetId: string; widgetName: string }
  impressionType?: ImpressionType
  productImpressionType?: ImpressionType
}

const youMayWantToTry = { widgetId: '7', widgetName: 'Youmaywanttotry' }

/** A rail of products to be added without leaving the page. */
export const ProductCarousel = withFrameworkContainer(function ProductCarousel(props: Props) {
  const { products, title, rowCount = 1, hasIndicator = true, widget = youMayWantToTry } = props
  const { containerAnalytics } = useContainer({
    id: widget.widgetId,
    type: AnalyticsContainerType.container.widget,
    impressionType: props.impressionType,
    baseContextValues: { widget },
  })
  if (products.length === 0) return null

  const pressButton = () => {
    props.onButtonPress?.()
    containerAnalytics.sendInteractionEvent({ interactionName: 'View More' })
  }
  const actionsOf = (product: Product) => {
    const { productId } = product
    return {
      addToCart: async (quantity: number) => !!productId && props.addToCart({ productId, quantity }),
      removeProduct: async () => !!productId && props.removeProduct(productId),
      notifyProduct: async () => (!!productId && props.notifyProduct?.(product)) || false,
      onPress: () => props.onPress?.(product),
      onLockPress: props.onLockPress,
      onDisablePress: () => props.onDisablePress?.(product),
    }
  }

  return (
    <View style={{ backgroundColor: props.ground ?? color.grey11 }}>
      {!!title && (
        <View style={styles.title}>
          <SectionTitle
            title={title}
            subTitle={props.subTitle}
            hasunderline={props.hasunderline}
            buttonText={props.buttonText}
            onButtonPress={pressButton}
            orientation="left"
            size="large"
          />
        </View>
      )}
      <CardRail
        data={inColumns(products, rowCount)}
        keyExtractor={(_, index) => `row-${index}`}
        renderItem={({ item: column, index }) => (
          <View style={styles.column}>
            {column.map((product, place) => (
              <QuickAddProduct
                key={product.productId ?? place}
                product={product}
                actions={actionsOf(product)}
                titleLines={props.titleLines}
                impressionType={props.productImpressionType}
                analyticsPosition={{ horizontalPosition: index, verticalPosition: place }}
              />
            ))}
          </View>
        )}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.cards}
        hasIndicator={products.length > 2 && hasIndicator}
        scrollIndicatorStyle={styles.indicator}
      />
    </View>
  )
})

/** About so many cards show side by side. */
const VISIBLE = 2.5

/** Fills one column after the other, from the top. */
export function inColumns(products: Product[], rowCount: number) {
  const rows = Math.max(1, Math.min(rowCount, Math.floor(products.length / VISIBLE)))
  return Array.from({ length: Math.ceil(products.length / rows) }, (_, column) =>
    products.slice(column * rows, (column + 1) * rows),
  )
}

const styles = StyleSheet.create({
  title: { paddingTop: 16, paddingHorizontal: AppConstants.pagePadding },
  cards: { paddingHorizontal: AppConstants.pagePadding, paddingTop: 12, paddingBottom: 16 },
  column: { gap: 12 },
  indicator: { marginBottom: 16 },
})
