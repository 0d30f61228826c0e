import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Lottie } from '@/components/media/Lottie'
import { host } from '@/core/host/host'
import { useOwnBackPress } from '@/core/navigation/useBackHandler'
import { horizontalScale, verticalScale } from '@/core/utils/screen'
import { createPressGate } from '@/core/utils/timing'
import celebration from '@assets/animations/celebration.json'
import { clicked, confirmationPageName, selectionPageName, sendGiftEvent } from './analytics/giftEvents'
import { type GiftScreen, useGiftLaunch } from './state/GiftLaunch'
import { ConfirmationButtons } from './views/ConfirmationButtons'
import { GiftFrame } from './views/GiftFrame'
import { Loader } from './views/LoadingAndError'
import { SelectedProductCard } from './views/SelectedProductCard'

export function SelectedProduct({ navigation, route }: GiftScreen<'SelectedProduct'>) {
  const { theme, productDetails } = route.params
  const launch = useGiftLaunch()
  const [isLoading, setIsLoading] = useState(true)

  const send = (fields: object) =>
    sendGiftEvent(
      launch,
      { theme, product: productDetails, influencername: 'NA' },
      {
        pageName: confirmationPageName,
        source: selectionPageName,
        sourceInfo: 'freegift',
        sourceType: 'previouspage',
        ...fields,
      },
    )
  const [isFirstPress] = useState(createPressGate)
  function leave(fields: object, go: () => void) {
    if (!isFirstPress()) return
    send({ ...clicked, secondaryIndex: productDetails?.position, ...fields })
    go()
  }
  const tellOfPage = useEffectEvent(() => send({ eventType: 'PAGE_VIEWED' }))

  useEffect(() => {
    tellOfPage()
    const timer = setTimeout(() => setIsLoading(false), 200)
    return () => clearTimeout(timer)
  }, [])

  const close = () =>
    host.closeFreeGift({ identifier: launch.identifier, previousPageSource: selectionPageName })

  const handleContinueShoppingClick = () =>
    leave(
      {
        clickName: 'button',
        clickType: 'ATC',
        cName: theme?.shoppingCtaText,
        clickDestination: 'homepage',
      },
      close,
    )
  const changeGift = () =>
    leave(
      {
        clickName: 'button',
        clickType: 'redirect',
        cName: theme?.changeCtaText,
        clickDestination: selectionPageName,
      },
      () => navigation.popTo('ProductList', { previousPageSource: confirmationPageName }),
    )
  const handleClose = () =>
    leave(
      {
        clickName: 'giftconfirmationtionpageclosed',
        clickType: 'button',
        clickDestination: 'homepage',
      },
      close,
    )
  useOwnBackPress(changeGift)

  if (isLoading) return <Loader />
  return (
    <GiftFrame theme={theme} headingSpan={headingSpan} onClose={handleClose}>
      {productDetails && <SelectedProductCard productDetails={productDetails} />}
      <ConfirmationButtons
        shoppingCtaText={theme?.shoppingCtaText}
        changeCtaText={theme?.changeCtaText}
        onContinueShopping={handleContinueShoppingClick}
        onChangeGift={changeGift}
      />
      <View style={styles.celebration}>
        <Lottie source={celebration} loop={false} fit="cover" style={StyleSheet.absoluteFill} />
      </View>
    </GiftFrame>
  )
}

const headingSpan = { style: { fontSize: 20, lineHeight: 25.6 } }

const styles = StyleSheet.create({
  celebration: {
    position: 'absolute',
    top: verticalScale(10),
    left: horizontalScale(15),
    width: horizontalScale(255),
    height: verticalScale(343),
    pointerEvents: 'none',
  },
})
