import { View } from 'react-native'
import { Info } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import type { DeliveryTimer } from '../../data/deliveryTimer'
import type { OrderStatusDetails } from '../../data/records'
import { OvalProgressBar } from './OvalProgressBar'

const widths: Record<string, number | undefined> = {
  'Before time': 156,
  Rescheduled: 160,
  'Re-attempting': 170,
}

const late = {
  gradienLightColor: '#FF517D',
  gradienDarkColor: '#D11243',
  backgroundColor: '#F9EBF2',
  textColor: '#D11243',
}

const onTime = {
  gradienLightColor: '#12B75A',
  gradienDarkColor: '#26955D',
  backgroundColor: '#C5EFCC',
  textColor: '#26955D',
}

/** The countdown to the delivery, or the badge that says that it is late. */
export function TimerSlot({ timer, details }: { timer: DeliveryTimer; details: OrderStatusDetails }) {
  const { orderCreatedAt = '', orderDeliveryAt = '', deliveryDegradationStatus: status = '' } = details
  if (timer === 'delayed') return <DelayedBadge />
  if (timer !== 'countdown') return null
  return (
    <OvalProgressBar
      orderCreatedAt={orderCreatedAt}
      orderDeliveryAt={orderDeliveryAt}
      status={status}
      width={widths[status]}
      {...(status === 'Delayed' ? late : onTime)}
    />
  )
}

const DelayedBadge = () => (
  <View testID="delayedBadge" style={styles.badge}>
    <Info size={14} color={color.heartyRed} />
    <Text variant="title10" color="$heartyRed">
      Delayed
    </Text>
  </View>
)

const styles = tokenStyles({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$1',
    paddingHorizontal: '$3',
    paddingVertical: '$1',
    borderRadius: '$16',
    backgroundColor: '$orvantaBackground',
  },
})
