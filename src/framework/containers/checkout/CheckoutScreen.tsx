import { useNetInfo } from '@react-native-community/netinfo'
import { useEffect, useRef, useState, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackButton } from '@/components/header/BackButton'
import { BMHeader } from '@/components/header/BMHeader'
import { color } from '@/components/tokens/color'
import { RemoteConfig } from '@/core/config/RemoteConfig'
import type { ColumnHandle } from '@/framework/tracking/TrackedColumn'
import { useScreen } from '@/framework/tracking/useScreen'
import { CheckoutBottomSection } from './dock/CheckoutBottomSection'
import { NudgeLayer } from './dock/NudgeLayer'
import { ButtonState, getButtonState, orderButton } from './models/orderButton'
import type { RawSection } from './models/sections'
import { TooltipProvider } from './sections/tooltip/TooltipProvider'
import { CheckoutSheets } from './sheets/CheckoutSheets'
import { CheckoutContext } from './state/CheckoutContext'
import { deliveryAddressId } from './state/checkoutClient'
import { createCartPage } from './state/createCartPage'
import { getPayOnDeliveryButtons, isCartNudgeOn } from './state/switches'
import { useCheckoutListners } from './state/useCheckoutListners'
import { CheckoutList } from './views/CheckoutList'
import { OverlayLoader } from './views/OverlayLoader'
import { CheckoutShimmer, ErrorState } from './views/PageStates'

export function CheckoutScreen() {
  const [{ checkout, operations, order, sheets, notices }] = useState(() => {
    const cartPage = createCartPage()
    // The page is still to be drawn, and waits for this.
    void cartPage.checkout.load()
    return cartPage
  })
  const { page, hostSections, apiState, underway } = useSyncExternalStore(
    checkout.subscribe,
    checkout.getState,
  )
  const [isNudgeOn] = useState(isCartNudgeOn)
  const list = useRef<ColumnHandle>(null)
  const { isConnected, isInternetReachable } = useNetInfo()
  const { top } = useSafeAreaInsets()
  useScreen({
    screenName: 'cartScreen',
    screenApiState: apiState,
    screenInfo: { cartId: cartIdIn(hostSections) ?? 'NA' },
  })

  useEffect(() => void order.loadUpsell(), [order])
  useEffect(() => order.attend(), [order])
  useCheckoutListners(() => void checkout.reload())
  const autoAdd = page?.orvantaAutoAdd
  useEffect(() => {
    if (
      page &&
      autoAdd &&
      apiState === 'success' &&
      RemoteConfig.isOn(RemoteConfig.keys.isEnabledOrvantaAutoAdd)
    )
      sheets.open('orvantaAutoAdd', autoAdd)
  }, [page, autoAdd, apiState, sheets])

  const buttonState = getButtonState(page, deliveryAddressId())
  const payOnDelivery = buttonState === ButtonState.PAY && page?.advancedPod ? getPayOnDeliveryButtons() : []
  const isInfoNudgeVisible = isNudgeOn && payOnDelivery.length === 0
  const isOffline = isConnected === false && !isInternetReachable

  const showOffers = () => {
    list.current?.placeRow('offersAndBenefits', 0.4)
    notices.toggleCouponNudge(false)
  }

  const content = () => {
    if (apiState === 'loading') return <CheckoutShimmer />
    if (apiState === 'error' || isOffline || !page) {
      return <ErrorState isOffline={isOffline} reload={checkout.reload} />
    }
    return (
      <>
        <CheckoutList
          page={page}
          reload={checkout.reload}
          onOffersPassed={(arePassed) => notices.toggleCouponNudge(!arePassed)}
          listRef={list}
        />
        {isConnected && isInternetReachable && (
          <View style={styles.foot}>
            <NudgeLayer notices={notices} onApplyCoupon={page.coupon?.bestCoupon && showOffers} />
            <CheckoutBottomSection
              page={page}
              buttonText={orderButton[buttonState].text(page.amountToPay)}
              onOrder={order.pressButton}
              payOnDelivery={payOnDelivery}
              onPayOnDelivery={order.payOnDelivery}
              onChangeAddress={() => sheets.open('chooseAddress')}
              isNudgeVisible={isInfoNudgeVisible && Boolean(page.cartNudge)}
              onShowShipments={() => sheets.open('multiShipmentInfo')}
            />
          </View>
        )}
      </>
    )
  }

  return (
    <CheckoutContext value={{ ...operations, page, isInfoNudgeVisible }}>
      <TooltipProvider>
        <View style={[styles.page, { paddingTop: top }]}>
          <BMHeader
            title="Cart"
            borderColor="$grey5"
            leading={<BackButton />}
            statusBarColor={color.white}
            barStyle="dark-content"
          />
          <View style={styles.content}>{content()}</View>
          <CheckoutSheets sheets={sheets} />
          {underway > 0 && <OverlayLoader />}
        </View>
      </TooltipProvider>
    </CheckoutContext>
  )
}

/** A cart keeps its name when its last product goes. */
const cartIdIn = (sections: RawSection[]): string | undefined =>
  sections.find(({ id }) => id === 'cartAndShipments')?.value?.cart?.cartId

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: { flex: 1 },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
})
