import { useRef, useState } from 'react'
import { host } from '@/core/host/host'
import { useOwnBackPress } from '@/core/navigation/useBackHandler'
import { createPressGate } from '@/core/utils/timing'
import { useSelectionEvents } from './analytics/useSelectionEvents'
import type { Offer } from './data/records'
import { type GiftScreen, useGiftLaunch } from './state/GiftLaunch'
import { useSelection } from './state/useSelection'
import { CustomSnackbar } from './views/CustomSnackbar'
import { GiftFrame } from './views/GiftFrame'
import { ErrorContainer, Loader } from './views/LoadingAndError'
import { OfferCarousel } from './views/OfferCarousel'

/** The gifts to choose from. A choice leads to its confirmation once it is in the cart. */
export function ProductList({ navigation, route }: GiftScreen<'ProductList'>) {
  const { previousPageSource } = route.params
  const { identifier } = useGiftLaunch()
  const { selection, isLoading, choice } = useSelection()
  const [position, setPosition] = useState(0)
  const [isFirstPress] = useState(createPressGate)
  const isChoosing = useRef(false)
  const events = useSelectionEvents(selection, position, previousPageSource)

  function handleClose() {
    if (!isFirstPress()) return
    events.onClose()
    host.closeFreeGift({ identifier, previousPageSource })
  }
  useOwnBackPress(handleClose)

  function handleProductSelection(offer: Offer) {
    // Another tap may come before the cards show that one is underway. It must not bring a second gift.
    if (isChoosing.current) return
    isChoosing.current = true
    events.onChoose()
    choice.mutate(offer, {
      onSettled: () => {
        isChoosing.current = false
      },
      onSuccess: ({ theme, benefits }) =>
        navigation.navigate('SelectedProduct', {
          theme,
          productDetails: benefits?.product && {
            ...benefits.product,
            categoryId: offer.categoryId,
            position,
          },
        }),
    })
  }

  if (isLoading) return <Loader />
  if (!selection) return <ErrorContainer onClose={handleClose} />
  const { theme, benefits } = selection
  return (
    <GiftFrame theme={theme} icon={theme?.icon} onClose={handleClose}>
      <OfferCarousel
        products={benefits?.products ?? []}
        position={position}
        onPositionChange={setPosition}
        outOfStockMessage={theme?.errorMessage}
        ctaText={theme?.cta}
        isLoading={choice.isPending}
        handleProductSelection={handleProductSelection}
      />
      {choice.isError && (
        <CustomSnackbar
          key={choice.submittedAt}
          primary="Something went wrong"
          secondary=" Please try again."
        />
      )}
    </GiftFrame>
  )
}
