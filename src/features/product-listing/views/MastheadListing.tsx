import { View } from 'react-native'
import { Footer } from '@/components/footer/Footer'
import { color } from '@/components/tokens/color'
import { useEventProps } from '@/core/navigation/useEventProps'
import { useAnimatedThemeColor } from '../header/useAnimatedThemeColor'
import { useFnsAnimatedMasthead } from '../header/useFnsAnimatedMasthead'
import { footerConfig } from '@/shop/listing/footer'
import { VLPHeader } from '@/shop/mastheads/VLPHeader'
import { VLPToolBar } from '@/shop/mastheads/VLPToolBar'
import type { ListingFormProps } from './PlpView'
import { ProductList } from './ProductList'

/** The products of one raw material, in its colour and under its masthead. */
export function MastheadListing({
  listing,
  filterList,
  isCompactTileEnabled,
  switches,
  children,
}: ListingFormProps) {
  const { productData, isLoading, selectedCategoryId, products } = listing
  const eventProps = useEventProps()
  const productDetails = productData?.data?.products?.productDetails
  const { themeColor } = useAnimatedThemeColor({
    backgroundColor: productDetails?.rmDetails?.vlpMedia?.bgMedia?.[0]?.color,
    baseColor: '#F7F3EF',
  })
  const { fnsListContainerStyle } = useFnsAnimatedMasthead({ isProductLoading: isLoading })
  const footer = products.length > 0 && footerConfig(productData?.data?.rmlpFooterData)

  return (
    <View style={{ flex: 1, backgroundColor: isLoading ? color.white : themeColor }}>
      <VLPToolBar
        headerColor={themeColor}
        statusBarColor={themeColor}
        isProductLoading={isLoading}
        selectedCategoryId={selectedCategoryId}
      />
      <ProductList
        productData={listing.productData}
        products={products}
        isLoading={isLoading}
        isRefetching={listing.isRefetching}
        reFetchUnfiltered={listing.reFetchUnfiltered}
        selectedCategoryId={selectedCategoryId}
        filterList={filterList}
        isCompactTileEnabled={isCompactTileEnabled}
        isVLPAddonEnabled={switches.isVLPAddonEnabled}
        ListHeader={
          <VLPHeader
            productDetails={productDetails}
            isProductLoading={isLoading}
            themeColor={themeColor}
            rmEventProps={eventProps}
          />
        }
        ListFooter={footer ? <Footer data={footer} backgroundColor="$grey11" /> : undefined}
        contentContainerStyle={{ ...fnsListContainerStyle, paddingBottom: 150 }}
      />
      {children}
    </View>
  )
}
