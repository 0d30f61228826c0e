import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { color } from '@/components/tokens/color'
import { type AddOnSheetHandle, AddonProvider } from '@/features/product-cards/add-ons/AddonProvider'
import { AddOnWrapper } from '@/features/product-cards/add-ons/sheet/AddOnBottomSheet'
import { CartToast } from '@/shop/cart-bar/CartToast'
import { PageName } from '@/shop/cart/couponNudges'
import { OrvantaProvider } from '@/shop/membership/OrvantaProvider'
import { CategoryListing } from './CategoryListing'
import type { ListingProps } from './ListingProps'
import { MastheadListing } from './MastheadListing'

/** The products of a category or of one raw material, and the cart bar over them. */
export function PlpView(props: ListingProps) {
  const { listing, switches, opened } = props
  const { products, orvantaDetails } = listing.productData?.data ?? {}
  const addOns = useRef<AddOnSheetHandle>(null)
  const ListingForm = opened.productId && switches.isMastHeadEnabled ? MastheadListing : CategoryListing
  return (
    <View style={styles.page}>
      <OrvantaProvider isOrvantaEnabled={switches.isOrvantaEnabled} orvantaDetails={orvantaDetails}>
        <AddonProvider addOnRef={addOns}>
          <ListingForm {...props}>
            <AddOnWrapper isCompactTileEnabled={String(products?.viewType).toUpperCase() === 'CONDENSED'} />
            <CartToast
              page={PageName.PLP}
              previousPageSourceInfo={listing.selectedCategoryId}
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
