import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { color } from '@/components/tokens/color'
import { type AddOnSheetHandle, AddonProvider } from '@/features/product-cards/add-ons/AddonProvider'
import { AddOnWrapper } from '@/features/product-cards/add-ons/sheet/AddOnBottomSheet'
import { CartToast } from '@/shop/cart-bar/CartToast'
import { PageName } from '@/shop/cart/couponNudges'
import type { BannerData } from '@/shop/mastheads/records'
import { OrvantaProvider } from '@/shop/membership/OrvantaProvider'
import type { CategoryBackground } from '../data/records'
import { useFilterList } from '../state/useFilterList'
import type { useListingSwitches } from '../state/useListingSwitches'
import type { usePLPResponse } from '../state/usePLPResponse'
import { CategoryListing } from './CategoryListing'
import { MastheadListing } from './MastheadListing'
import type { ListedProductsProps } from './ProductList'

type Props = {
  listing: ReturnType<typeof usePLPResponse>
  switches: ReturnType<typeof useListingSwitches>
  isCompactTileEnabled: boolean
  /** The raw material that the listing was opened for. */
  rmProductId?: string
  /** What the page was opened with goes before what its own category has. */
  bannerData?: BannerData
  categoryBackground?: CategoryBackground
}

export type ListingFormProps = Pick<Props, 'listing' | 'switches' | 'bannerData' | 'categoryBackground'> & {
  /** For the list. Stays the same record when only the categories change, which draws no product again. */
  listed: ListedProductsProps
  isFilterLoading: boolean
  /** Floats over the products. */
  children: ReactNode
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
