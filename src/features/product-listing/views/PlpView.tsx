import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { color } from '@/components/tokens/color'
import { type AddOnSheetHandle, AddonProvider } from '@/features/product-cards/add-ons/AddonProvider'
import { AddOnWrapper } from '@/features/product-cards/add-ons/sheet/AddOnBottomSheet'
import { CartToast } from '@/shop/cart-bar/CartToast'
import { PageName } from '@/shop/cart/couponNudges'
import { OrvantaProvider } from '@/shop/membership/OrvantaProvider'
import { useFilterList } from '../state/useFilterList'
import { CategoryListing } from './CategoryListing'
import type { ListingFormProps } from './ListingFormProps'
import { MastheadListing } from './MastheadListing'

type Props = Pick<ListingFormProps, 'listing' | 'switches' | 'bannerData' | 'categoryBackground'> & {
  isCompactTileEnabled: boolean
  /** The raw material that the listing was opened for. */
  rmProductId?: string
}

/** The products of a category or of one raw material, and the cart bar over them. */
export function PlpView({ listing, switches, isCompactTileEnabled, rmProductId, ...look }: Props) {
  const { products, isLoading, isRefetching, hasError, reFetch, reFetchUnfiltered, selectedCategoryId } =
    listing
  const response = listing.productData?.data
  const viewType = response?.products?.viewType
  const { filterList, isFilterLoading } = useFilterList(listing.filterCategoryId, switches.excludedFilter)
  const addOns = useRef<AddOnSheetHandle>(null)

  const listed = {
    products,
    isLoading,
    isRefetching,
    hasError,
    reFetch,
    reFetchUnfiltered,
    selectedCategoryId,
    viewType,
    filterList,
    isCompactTileEnabled,
    isVLPAddonEnabled: switches.isVLPAddonEnabled,
  }
  const ListingForm = rmProductId && switches.isMastHeadEnabled ? MastheadListing : CategoryListing
  return (
    <View style={styles.page}>
      <OrvantaProvider isOrvantaEnabled={switches.isOrvantaEnabled} orvantaDetails={response?.orvantaDetails}>
        <AddonProvider addOnRef={addOns}>
          <ListingForm
            listing={listing}
            listed={listed}
            switches={switches}
            isFilterLoading={isFilterLoading}
            bannerData={look.bannerData ?? response?.layout?.data}
            categoryBackground={look.categoryBackground ?? response?.categoryBgDetails}
          >
            <AddOnWrapper isCompactTileEnabled={String(viewType).toUpperCase() === 'CONDENSED'} />
            <CartToast
              page={PageName.PLP}
              previousPageSourceInfo={selectedCategoryId}
              onClick={() => {
                if (addOns.current?.isAddOnVisible()) addOns.current.hideAddOns()
              }}
            />
          </ListingForm>
        </AddonProvider>
      </OrvantaProvider>
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } })
