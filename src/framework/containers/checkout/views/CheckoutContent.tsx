import { useNetInfo } from '@react-native-community/netinfo'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ColumnHandle } from '@/framework/tracking/column/TrackedColumn'
import { CheckoutBottomSection } from '../dock/CheckoutBottomSection'
import { NudgeLayer } from '../dock/NudgeLayer'
import type { CheckoutApiResponse } from '../models/checkout'
import { type ButtonState, orderButton } from '../models/orderButton'
import type { createCartPage } from '../state/createCartPage'
import type { PayOnDelivery } from '../state/switches'
import { CheckoutList } from './CheckoutList'
import { CheckoutShimmer, ErrorState } from './PageStates'

type Props = {
  cartPage: ReturnType<typeof createCartPage>
  page?: CheckoutApiResponse
  apiState: string
  buttonState: ButtonState
  payOnDelivery: PayOnDelivery[]
  isInfoNudgeVisible: boolean
}

/** The cart and its order button, or why there is none. Only this follows the connection: the cart isn't drawn again. */
export function CheckoutContent({
  cartPage: { checkout, order, sheets, notices },
  page,
  apiState,
  buttonState,
  payOnDelivery,
  isInfoNudgeVisible,
}: Props) {
  const list = useRef<ColumnHandle>(null)
  const { isConnected, isInternetReachable } = useNetInfo()
  const isOffline = isConnected === false && !isInternetReachable

  const showOffers = () => {
    list.current?.placeRow('offersAndBenefits', 0.4)
    notices.toggleCouponNudge(false)
  }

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

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
})
