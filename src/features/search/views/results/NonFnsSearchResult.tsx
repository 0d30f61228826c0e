/*
 * Shows a message that nothing was found, and below it a carousel of up to five products that came
 * with the answer. Each product is reshaped for the carousel and joined with its quantity in the
 * cart, which comes from the cart query. The plus and minus buttons change the cart on the service
 * first and then refresh it, and the new quantities come back through that query, so no count is
 * kept here.
 */
import { StyleSheet, View } from 'react-native'
import SectionTitle from '@/components/section-title/SectionTitle'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { PageRegisterService } from '@/core/navigation/previousPage'
import { HapticEffect } from '@/core/utils/HapticEffect'
import { ImpressionType } from '@/framework/tracking/vocabulary'
import { refreshCart } from '@/shop/cart/cart'
import { quantitiesIn } from '@/shop/cart/records'
import { takeStep } from '@/shop/cart/steps'
import { useCartQuery } from '@/shop/cart/useCart'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import { searchEverywhere } from '@/shop/navigation/openSearch'
import { getNotified, notifyPages } from '@/shop/notify-me/useNotifyMe'
import type { Product } from '@/shop/product/cartProduct'
import { ProductCarousel } from '@/shop/quick-add/ProductCarousel'
import { searchResultspage } from '../../analytics/searchEvents'
import type { CrossCategorySearch, SearchProduct } from '../../data/searchResults'

/**
 * The carousel gets at most this many products, and the rest are dropped without a sign.
 */
const MOST = 5
/**
 * Compared with the products left after the cut to MOST, so it must not exceed MOST or the button
 * would never show. Three products bring up "View All", while two give an empty button text.
 */
const ENOUGH_FOR_MORE = 3

type Props = { told: CrossCategorySearch; products: SearchProduct[]; canNavigate?: boolean }

/** Says that the searched category has nothing, and offers what the others have. */
export function NonFnsSearchResult({ told, products, canNavigate = false }: Props) {
  // Quantities by product id. The hook runs before the early return, as hooks must.
  const quantities = quantitiesIn(useCartQuery().data)
  // Cutting comes before mapping, so only products that will show are converted. A product that is
  // not in the cart has no entry and counts as 0.
  const offered = products
    .slice(0, MOST)
    .map((product) => ({ ...toCartProduct(product), quantity: quantities[product.productId] ?? 0 }))
  // Without products the message goes too, not just the carousel.
  if (offered.length === 0) return null

  // The result of the request is returned, so the carousel can follow how it went.
  function notify({ productId = '' }: Product) {
    HapticEffect.trigger('impactMedium')
    return getNotified(productId, { page: notifyPages.search })
  }
  // The page is registered before the navigation starts, as ResultList does for its rows.
  function open({ productId = '' }: Product) {
    PageRegisterService.register('search', productId)
    NavigationModule.navigateToPDP({
      productId,
      previousPageSource: searchResultspage,
      previousPageSourceInfo: -1,
    })
  }

  return (
    <View testID="crossCategoryResults">
      <View style={styles.regret}>
        <SectionTitle
          title={told.noProductFoundNudge}
          subTitle={told.noProductFoundSubtext}
          orientation="left"
          size="medium"
        />
      </View>
      <ProductCarousel
        products={offered}
        addToCart={({ productId }) => stepBy(productId, 1)}
        removeProduct={(productId) => stepBy(productId, -1)}
        notifyProduct={notify}
        onPress={open}
        title={`${told.crossCategoryFoundNudge ?? ''}?`}
        subTitle={told.crossCategoryFoundSubtext}
        buttonText={offered.length >= ENOUGH_FOR_MORE ? 'View All' : ''}
        onButtonPress={() => searchEverywhere(told.searchedTerm, canNavigate)}
        hasIndicator={false}
        widget={{ widgetId: '20', widgetName: 'NonFns_Search' }}
        impressionType={ImpressionType.view}
        productImpressionType={ImpressionType.view}
      />
    </View>
  )
}

/** Ends once the cards show the new count. */
async function stepBy(productId: string, step: 1 | -1) {
  // The customer key is read at each step and not kept, so a step uses the one that holds at that
  // moment.
  const { status } = await takeStep(getPlatformValues().getCutomerKey(), productId, step)
  // Runs whatever the status was, so a refused step also ends with the cart read anew. Callers
  // wait for it: the answer comes only after the refresh has ended.
  await refreshCart()
  return status === 'taken'
}

/**
 * Renames the fields of a search result to those of a cart product, for example discountedPrice to
 * finalDiscountedPrice. Only what is listed gets across, so a new field has to be added here
 * before the carousel can use it.
 */
function toCartProduct({ weightAndPieces = {}, ...product }: SearchProduct): Product {
  // With no weight given, the default object leaves these undefined. displayWeight is then still
  // an object, only with empty fields.
  const { netWeight, unit, uom, pieces } = weightAndPieces
  return {
    productId: product.productId,
    image: product.media?.prImage,
    productName: product.name,
    basePrice: product.basePrice,
    deliveryType: product.deliveryType,
    expressType: product.expressType,
    finalDiscountedPrice: product.discountedPrice,
    nextAvailableBy: product.nextAvailableBy,
    finalDiscountedPercentage: product.discountPercentage,
    deliveryIcon: product.icon,
    pieces,
    displayWeight: { value: netWeight, unit, uom },
  }
}

const styles = StyleSheet.create({ regret: { margin: 16 } })
