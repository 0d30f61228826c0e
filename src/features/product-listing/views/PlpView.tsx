import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { color } from '@/components/tokens/color'
import { type AddOnSheetHandle, AddonProvider } from '@/features/product-cards/add-ons/AddonProvider'
import { AddOnWrapper } from '@/features/product-cards/add-ons/sheet/AddOnWrapper'
import { CartToast } from '@/features/product-cards/cart-bar/CartToast'
import { PageName } from '@/features/product-cards/cart/couponNudges'
import { OrvantaProvider } from '@/features/product-cards/membership/OrvantaProvider'
import { getCategoryFromId } from '../data/categoryTree'
import type { BannerData, CategoryBackground, CategoryTreeNode } from '../data/records'
import { useListingEvents } from '../state/useListingEvents'
import type { useListingSwitches } from '../state/useListingSwitches'
import type { usePLPResponse } from '../state/usePLPResponse'
import { CategoryListing } from './CategoryListing'

export type PlpViewProps = {
  listing: ReturnType<typeof usePLPResponse>
  switches: ReturnType<typeof useListingSwitches>
  isCompactTileEnabled: boolean
  /** What the page was opened with goes before what its own category has. */
  bannerData?: BannerData
  categoryBackground?: CategoryBackground
}

export type ListingFormProps = PlpViewProps & { selectedCategory?: CategoryTreeNode }

/** A category's products, and the cart bar over them. */
export function PlpView(props: PlpViewProps) {
  const { listing } = props
  const { selectedCategoryId, selectedSubCategoryId, isCategoryLoading, productData } = listing
  const selectedCategory = getCategoryFromId(listing.categoryData, selectedCategoryId)

  const addOns = useRef<AddOnSheetHandle>(null)

  useListingEvents({
    selectedCategory,
    selectedCategoryId,
    selectedSubCategoryId,
    isCategoryLoading,
    experimentation: productData?.data?.experimentDetails,
  })

  return (
    <View style={styles.page}>
      <OrvantaProvider
        isOrvantaEnabled={props.switches.isOrvantaEnabled}
        orvantaDetails={productData?.data?.orvantaDetails}
      >
        <AddonProvider addOnRef={addOns}>
          <CategoryListing
            {...props}
            selectedCategory={selectedCategory}
            bannerData={props.bannerData ?? productData?.data?.layout?.data}
            categoryBackground={props.categoryBackground ?? productData?.data?.categoryBgDetails}
          />
          <AddOnWrapper isCompactTileEnabled={props.isCompactTileEnabled} />
        </AddonProvider>
        <CartToast
          page={PageName.PLP}
          previousPageSourceInfo={selectedCategoryId}
          onClick={() => {
            if (addOns.current?.isAddOnVisible()) addOns.current.hideAddOns()
          }}
        />
      </OrvantaProvider>
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } })
