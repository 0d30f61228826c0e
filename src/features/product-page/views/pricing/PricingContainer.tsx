import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { color } from '@/components/tokens/color'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import { ProductDeliveryType } from '@/shop/vocabulary'
import express from '@assets/images/express.png'
import superExpress from '@assets/images/super_express.png'
import timerIcon from '@assets/images/timerIcon.png'
import type { PricingInfo } from '../../data/records'
import { PriceBlock } from './PriceBlock'
import { PricingControl } from './PricingControl'

type Props = { productId: string; productName?: string; pricingInfo?: PricingInfo }

/** Stays at the foot of the page: when the product can come, what it costs, and its control. */
export const PricingContainer = withFrameworkContainer(({ pricingInfo, ...product }: Props) => {
  useContainer({ id: 'NA', type: 'NA', impressionType: 'blockImpressionEvent' })
  const { bottom } = useSafeAreaInsets()
  const { deliveryType, expressType, nextAvailableBy } = pricingInfo ?? {}
  const isSuperExpress = expressType === 'SUPER_EXPRESS'
  const icons: Record<string, number | undefined> = {
    [ProductDeliveryType.express]: isSuperExpress ? superExpress : express,
    [ProductDeliveryType.rm]: timerIcon,
  }
  return (
    <View style={styles.bar} testID="pricingBar">
      <LinearGradient colors={['rgba(255, 255, 255, 0)', 'rgba(0, 0, 0, 0.08)']} style={styles.shadow} />
      {!!deliveryType && (
        <ErrorBoundary subject={pricingInfo}>
          <AvailabilityModule
            deliveryType={deliveryType}
            expressType={expressType}
            title={nextAvailableBy}
            iconUrl={icons[deliveryType]}
            defaultNotifiedText="Get Notified when available"
            containerStyle={styles.availability}
            iconStyle={isSuperExpress ? styles.largeIcon : styles.icon}
            textStyle={styles.availabilityText}
          />
        </ErrorBoundary>
      )}
      <View style={[styles.row, { paddingBottom: 12 + bottom }]}>
        <View style={styles.prices}>
          {pricingInfo && (
            <ErrorBoundary subject={pricingInfo}>
              <PriceBlock {...pricingInfo} productId={product.productId} />
            </ErrorBoundary>
          )}
        </View>
        <PricingControl {...product} pricingInfo={pricingInfo} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  bar: { zIndex: 10, backgroundColor: color.white },
  shadow: { position: 'absolute', top: -8, left: 0, right: 0, height: 8, pointerEvents: 'none' },
  availability: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: color.creamyWhite },
  icon: { width: 16, height: 16, marginRight: 8 },
  largeIcon: { width: 20, height: 20, marginRight: 8 },
  availabilityText: { color: color.brenmarBlack, lineHeight: 16.8 },
  prices: { flexShrink: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
  },
})
