import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Footer } from '@/components/footer/Footer'
import { color } from '@/components/tokens/color'
import { useEventProps } from '@/core/navigation/useEventProps'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { screenHeight } from '@/core/utils/screen'
import { footerConfig } from '@/shop/listing/footer'
import { VLPHeader } from '@/shop/mastheads/VLPHeader'
import { VLPToolBar } from '@/shop/mastheads/VLPToolBar'
import { themeColorOf } from '../header/useAnimatedThemeColor'
import type { ListingProps } from './ListingProps'
import { ProductList } from './ProductList'

/** The products of one raw material, in its colour and under its masthead. */
export function MastheadListing({ children, ...props }: PropsWithChildren<ListingProps>) {
  const { listing } = props
  const { productData, isLoading, hasError, selectedCategoryId, products } = listing
  const { top } = useSafeAreaInsets()
  const eventProps = useEventProps()
  const productDetails = productData?.data?.products?.productDetails
  const themeColor = themeColorOf(productDetails?.rmDetails?.vlpMedia?.bgMedia?.[0]?.color, '#F7F3EF')
  const footer = products.length > 0 && footerConfig(productData?.data?.rmlpFooterData)

  return (
    <View style={{ flex: 1, backgroundColor: isLoading ? color.white : themeColor }}>
      <VLPToolBar
        headerColor={themeColor}
        isProductLoading={isLoading}
        selectedCategoryId={selectedCategoryId}
      />
      <ProductList
        {...props}
        ListHeader={
          <VLPHeader
            productDetails={productDetails}
            isProductLoading={isLoading}
            themeColor={themeColor}
            rmEventProps={eventProps}
          />
        }
        ListFooter={footer ? <Footer data={footer} backgroundColor="$grey11" /> : undefined}
        contentContainerStyle={{
          minHeight: screenHeight - CommonConstants.HEADER_HEIGHT - top,
          paddingBottom: 150,
          backgroundColor: isLoading || hasError ? color.white : color.grey11,
        }}
      />
      {children}
    </View>
  )
}
