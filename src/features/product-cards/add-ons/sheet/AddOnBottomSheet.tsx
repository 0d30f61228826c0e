import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import BottomSheet, {
  type BottomSheetHandle,
  BottomSheetScrollView,
} from '@/components/bottom-sheet/BottomSheet'
import Divider from '@/components/divider/Divider'
import LegacyColors from '@/components/tokens/LegacyColors'
import { useEventProps } from '@/core/navigation/useEventProps'
import { screenHeight } from '@/core/utils/screen'
import type { ListingVariant, VariantAssociation } from '@/shop/product/records'
import { addOnEvents } from '../addOnEvents'
import type { AddOnSheetHandle } from '../AddonProvider'
import { FBTWidget } from '../bought-together/FBTWidget'
import { type AddonLayoutConfig, admitted, type OfferedAssociation } from '../data/addOnLayout'
import { AddonBaseProduct } from './AddonBaseProduct'
import { WidgetContainer } from './WidgetContainer'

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

  useImperativeHandle(ref, () => ({
    showAddOns(base, associations) {
      if (!associations) return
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

const styles = StyleSheet.create({
  sheet: { backgroundColor: LegacyColors.GREY[600] },
  content: { paddingBottom: 120 },
})
