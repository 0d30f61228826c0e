import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { color } from '@/components/tokens/color'
import { host } from '@/core/host/host'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { AnalyticsContainerType, ImpressionType, ViewType } from '@/framework/tracking/vocabulary'
import type { CheckoutApiResponse } from '../models/checkout'
import { isFilled } from '../models/orderButton'
import { CartNudgeActionType } from '../models/sections'
import { BillingLine } from '../sections/bill/BillingLine'
import type { PayOnDelivery } from '../state/switches'
import { Address } from './Address'
import { CheckoutButtonDock } from './CheckoutButtonDock'
import { NudgeBand } from './NudgeBand'
import { useDeliveryPlace } from './useDeliveryPlace'

type Props = {
  page: CheckoutApiResponse
  buttonText: string
  onOrder: () => void
  /** The buttons of a customer who may pay at the door. */
  payOnDelivery: PayOnDelivery[]
  onPayOnDelivery: () => void
  onChangeAddress: () => void
  isNudgeVisible: boolean
  onShowShipments: () => void
}

const interactions: Record<string, string | undefined> = { pod: 'Checkout_POD2' }

/** The card at the foot of the page: where the order goes, and the way to place it. */
export const CheckoutBottomSection = withFrameworkContainer(function CheckoutBottomSection(props: Props) {
  const { page, payOnDelivery, isNudgeVisible, onOrder } = props
  const { defaultAddress, cartNudge } = page
  const { bottom } = useSafeAreaInsets()
  const place = useDeliveryPlace(defaultAddress)
  const containerAnalytics = useDockAnalytics(isNudgeVisible)
  const isCod = payOnDelivery.length > 0
  // An address that was sent empty is not the customer's to change here.
  const isFixed = defaultAddress && !isFilled(defaultAddress)
  const address = <Address address={place} onChange={isFixed ? undefined : props.onChangeAddress} />

  const pressNudge = () => {
    if (cartNudge?.cta !== CartNudgeActionType.SLOT_CHANGE_BOTTOM_SHEET) return
    props.onShowShipments()
    containerAnalytics.sendInteractionEvent({ interactionName: 'Shipmentinfotooltip' })
  }

  return (
    <View style={isNudgeVisible && styles.belowNudge}>
      {isNudgeVisible && (
        <NudgeBand title={cartNudge?.nudgeMessage} iconUrl={cartNudge?.iconUrl} onPress={pressNudge} />
      )}
      {isCod && <View style={styles.addressBand}>{address}</View>}
      <View
        testID="checkout-bottom-section"
        style={[
          styles.card,
          isNudgeVisible && styles.rounder,
          { paddingBottom: host.platform === 'android' ? bottom + 20 : bottom || 16 },
        ]}
      >
        {page.data.length > 0 && !page.checkProductOOS && !isCod && address}
        {isCod && (
          <View style={styles.amount}>
            <BillingLine titleKey="Amount to be paid" value={page.amountToPay} />
          </View>
        )}
        <CheckoutButtonDock
          buttonText={props.buttonText}
          onPress={() => {
            containerAnalytics.sendInteractionEvent({ interactionName: 'Checkout' })
            onOrder()
          }}
          payOnDelivery={payOnDelivery}
          onPayOnDeliveryPress={(action) => {
            containerAnalytics.sendInteractionEvent({
              interactionName: interactions[action] ?? 'Checkout_PO',
            })
            if (action === 'pod') props.onPayOnDelivery()
            if (action === 'online') onOrder()
          }}
        />
      </View>
    </View>
  )
})

function useDockAnalytics(isNudgeVisible: boolean) {
  const widgetName = isNudgeVisible ? 'Cartpage Bottom_with_nudge' : 'CartPage Bottom'
  const { containerAnalytics } = useContainer({
    id: '9',
    type: AnalyticsContainerType.container.widget,
    impressionType: ImpressionType.blockImpressionEvent,
    baseContextValues: { widget: { widgetName, widgetId: '9' } },
  })
  const report = useEffectEvent(() =>
    containerAnalytics.sendImpressionEvent({ impressionType: ViewType.View }),
  )
  useEffect(() => report(), [isNudgeVisible])
  return containerAnalytics
}

const styles = StyleSheet.create({
  belowNudge: { paddingTop: 28 },
  addressBand: {
    marginBottom: -12,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 24,
    backgroundColor: color.grey6,
  },
  card: {
    gap: 12,
    padding: 16,
    backgroundColor: color.white,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.16,
    shadowRadius: 8,
    elevation: 5,
  },
  rounder: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  amount: { paddingHorizontal: 8 },
})
