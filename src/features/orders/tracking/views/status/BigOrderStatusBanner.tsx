import { LinearGradient } from 'expo-linear-gradient'
import { View } from 'react-native'
import { Media } from '@/components/media/Media'
import { Picture } from '@/components/media/Picture'
import { MarkupText } from '@/components/text/MarkupText'
import { Text } from '@/components/text/Text'
import { variants } from '@/components/text/variants'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { host } from '@/core/host/host'
import { getMediaType } from '@/core/utils/common'
import type { DeliveryTimer } from '../../data/deliveryTimer'
import type { CreditMessage, ShipmentDetail } from '../../data/records'
import { TimerSlot } from './TimerSlot'

type Props = {
  shipmentDetail: ShipmentDetail
  mediaUrl?: string
  /** Width by height of the picture that names the kind of delivery. */
  aspectRatio: number
  isOrderCompleted: boolean
  timer: DeliveryTimer
  isBrenmarCreditEnabled: boolean
}

/** Where the shipment stands, in words and in a large picture. */
export function BigOrderStatusBanner({ mediaUrl, isBrenmarCreditEnabled, ...props }: Props) {
  const { appMessages, orderStatusDetails = {} } = props.shipmentDetail
  const credit = isBrenmarCreditEnabled ? appMessages?.orderTracking?.banner : undefined
  return (
    <View style={styles.card}>
      <View style={[styles.head, host.platform === 'ios' && styles.raised]}>
        {credit ? <CreditWords {...credit} /> : <StatusWords {...props} />}
        <TimerSlot timer={props.timer} details={orderStatusDetails} />
      </View>
      {!!mediaUrl && <StatusMedia url={mediaUrl} creditAsset={credit?.asset} />}
      {credit && (
        <View style={styles.creditMessage}>
          <Text style={styles.creditTitle}>{credit.message?.title}</Text>
          <MarkupText markup={credit.message?.subtitle} style={styles.creditText} looks={messageLooks} />
        </View>
      )}
    </View>
  )
}

function StatusWords({
  shipmentDetail,
  aspectRatio,
  isOrderCompleted,
  timer,
}: Omit<Props, 'mediaUrl' | 'isBrenmarCreditEnabled'>) {
  const { deliveryDetails, orderStatusDetails } = shipmentDetail
  const { shipmentStatusMessage, shipmentTimingLabel, deliveryLabel } = deliveryDetails ?? {}
  const prefix = shipmentTimingLabel?.prefix?.text
  const suffix = shipmentTimingLabel?.suffix?.text
  const time = timer === 'off' ? prefix?.trim() : orderStatusDetails?.deliveryStatusMessage
  return (
    <>
      <Text testID="orderStatusMessage" variant="title9" color="$grey8" textAlign="center">
        {shipmentStatusMessage?.text?.trim()}
      </Text>
      {!!prefix && (
        <Text testID="orderStatusTime" variant="title6" textAlign="center">
          {time}
          {isOrderCompleted && suffix}
        </Text>
      )}
      {!isOrderCompleted && (timer === 'off' || timer === 'over') && (
        <View style={styles.arrival}>
          {!!suffix && (
            <Text variant="title6" flexShrink={1}>
              {suffix}
            </Text>
          )}
          {!!deliveryLabel && (
            <Picture source={deliveryLabel} contentFit="contain" style={{ height: 24, aspectRatio }} />
          )}
        </View>
      )}
    </>
  )
}

const CreditWords = ({ title, subtitle }: CreditMessage) => (
  <>
    <Text testID="orderStatusMessage" variant="title9" color="$grey8" textAlign="center">
      {title}
    </Text>
    <MarkupText markup={subtitle} style={styles.creditSubtitle} looks={subtitleLooks} />
  </>
)

function StatusMedia({ url, creditAsset }: { url: string; creditAsset?: string }) {
  const type = getMediaType(url)
  if (type !== 'LOTTIE') return <Media url={url} fit="cover" testID="orderStatusImage" style={styles.media} />
  const animation = (
    <Media url={creditAsset ?? url} type={type} fit="cover" testID="orderStatusLottie" style={styles.media} />
  )
  return creditAsset ? (
    <LinearGradient colors={['rgba(255, 234, 188, 0.45)', '#FFFFFF']} locations={[0, 0.42]}>
      {animation}
    </LinearGradient>
  ) : (
    animation
  )
}

const subtitleLooks = {
  span: { style: [variants.title6, { color: color.heartyRed }], attributes: ['color'] as const },
}
const messageLooks = {
  span: { style: [variants.title8, { color: color.brenmarBlack }], attributes: ['color'] as const },
}

const styles = tokenStyles({
  card: {
    marginHorizontal: '$4',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '$grey7',
    borderRadius: '$16',
    backgroundColor: '$white',
  },
  head: {
    zIndex: 1,
    alignItems: 'center',
    gap: '$1',
    paddingVertical: 10,
    paddingHorizontal: '$4',
    borderBottomWidth: 1,
    borderBottomColor: '$grey5',
    backgroundColor: '$white',
  },
  raised: { boxShadow: '0 1px 2.22px rgba(0, 0, 0, 0.22)' },
  arrival: { flexDirection: 'row', alignItems: 'center', gap: '$2' },
  media: { width: '100%', aspectRatio: 328 / 204 },
  creditSubtitle: {
    textAlign: 'center',
    fontFamily: '$bold',
    fontSize: '$16',
    lineHeight: 22,
    color: '$brenmarBlack',
  },
  creditMessage: { alignItems: 'center', marginTop: -20, paddingHorizontal: 10, paddingBottom: '$6' },
  creditTitle: { textAlign: 'center', fontFamily: '$black', fontSize: '$16', marginBottom: '$1' },
  creditText: {
    textAlign: 'center',
    fontFamily: '$medium',
    fontSize: '$14',
    lineHeight: 19.6,
    color: '$brenmarBlack',
  },
})
