import { type Ref, useImperativeHandle, useRef, useState, type ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import BottomSheet, {
  type BottomSheetHandle,
  BottomSheetScrollView,
} from '@/components/bottom-sheet/BottomSheet'
import Divider from '@/components/divider/Divider'
import { usePageInSight } from '@/core/screens/usePageInSight'
import LegacyColors from '@/components/tokens/LegacyColors'
import { useEventProps } from '@/core/navigation/useEventProps'
import { screenHeight } from '@/core/utils/screen'
import type { ListingVariant, VariantAssociation } from '@/shop/product/records'
import { addOnEvents } from '../addOnEvents'
import { type AddOnSheetHandle, useAddons } from '../AddonProvider'
import { type AddonLayoutConfig, admitted, type OfferedAssociation, WidgetType } from '../data/addOns'
import { FBTWidget } from '../FBTProducts'
import { AddonBaseProduct } from './AddonBaseProduct'
import { VerticalListWidget } from './AssociationList'
import { CarouselLargeWidget, CarouselSmallWidget } from './CarouselWidgets'

type Props = {
  ref: Ref<AddOnSheetHandle>
  assosiatedRef: { current: AddonLayoutConfig }
  isCompactTileEnabled?: boolean
}

/** However many kinds of association a product has. */
const SHOWN_ASSOCIATIONS = 3

type Offer = { base: ListingVariant; associations: OfferedAssociation[] }

/** What goes with the product that was just added. */
export function AddOnBottomSheet({ ref, assosiatedRef, isCompactTileEnabled }: Props) {
  const sheet = useRef<BottomSheetHandle>(null)
  const eventProps = useEventProps()
  const [offer, setOffer] = useState<Offer>()
  const isPageInSight = usePageInSight()

  useImperativeHandle(ref, () => ({
    showAddOns(base, associations) {
      // Customers who have gone on to the cart would find it in their way when they come back.
      if (!associations || !isPageInSight) return
      const offered = (some: VariantAssociation[]) => admitted(some, assosiatedRef.current)
      setOffer({ base, associations: offered(associations.slice(0, SHOWN_ASSOCIATIONS)) })
      if (offered(associations).length > 0) sheet.current?.showSheet()
    },
    hideAddOns: () => sheet.current?.hideSheet(),
    isAddOnVisible: () => sheet.current?.isOpen() ?? false,
  }))

  return (
    <BottomSheet
      ref={sheet}
      height={screenHeight * 0.8}
      duration={400}
      containerStyle={styles.sheet}
      onClose={() => offer && addOnEvents.sheetClosed(offer.base, eventProps)}
    >
      {offer && (
        <>
          <AddonBaseProduct
            key={offer.base.variantId}
            variant={offer.base}
            hideBottomSheet={() => sheet.current?.hideSheet()}
            isCompactTileEnabled={isCompactTileEnabled}
          />
          <Divider />
          <BottomSheetScrollView
            showsVerticalScrollIndicator={false}
            style={styles.sheet}
            contentContainerStyle={styles.content}
          >
            {offer.associations.map((association, index) => (
              <WidgetContainer key={index} {...association} />
            ))}
            <FBTWidget parentProductId={offer.base.variantId ?? ''} />
          </BottomSheetScrollView>
        </>
      )}
    </BottomSheet>
  )
}

const widgets: Record<string, ComponentType<OfferedAssociation> | undefined> = {
  [WidgetType.list]: VerticalListWidget,
  [WidgetType.carouselSmall]: CarouselSmallWidget,
  [WidgetType.carouselLarge]: CarouselLargeWidget,
}

export function WidgetContainer(association: OfferedAssociation) {
  const Widget = widgets[association.associatedData.layout ?? '']
  return Widget ? <Widget {...association} /> : null
}

export function AddOnWrapper({ isCompactTileEnabled = false }: { isCompactTileEnabled?: boolean }) {
  const { addonRef, addonAssociatedLayoutRef } = useAddons()
  return (
    <AddOnBottomSheet
      ref={addonRef}
      assosiatedRef={addonAssociatedLayoutRef}
      isCompactTileEnabled={isCompactTileEnabled}
    />
  )
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: LegacyColors.GREY[600] },
  content: { paddingBottom: 120 },
})
