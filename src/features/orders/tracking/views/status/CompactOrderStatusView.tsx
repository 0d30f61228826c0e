import { View } from 'react-native'
import { Media } from '@/components/media/Media'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { getMediaType } from '@/core/utils/common'
import { toText } from '@/core/utils/parsing'
import { type DeliveryTimer, orderIs } from '../../data/deliveryTimer'
import type { ShipmentDetail } from '../../data/records'
import { TimerSlot } from './TimerSlot'

type Props = {
  shipmentDetail: ShipmentDetail
  mediaUrl?: string
  aspectRatio: number
  timer: DeliveryTimer
}

/** The narrow column may break a line before "6:57 PM", but not inside it. */
const withWholeTimes = (text?: string) => toText(text).replace(/(\d) ([ap]m)\b/gi, '$1\u00A0$2')

/** Where the shipment stands, on a row below the banners. */
export function CompactOrderStatusView({ shipmentDetail, mediaUrl, aspectRatio, timer }: Props) {
  const { deliveryDetails = {}, orderStatusDetails = {} } = shipmentDetail
  const { shipmentStatusMessage, shipmentTimingLabel, deliveryLabel } = deliveryDetails
  const time =
    timer === 'off' ? shipmentTimingLabel?.prefix?.text?.trim() : orderStatusDetails.deliveryStatusMessage
  const isNearby = orderIs(shipmentDetail, 'Reached your locality')
  return (
    <View style={styles.card}>
      <View style={[styles.words, isNearby && styles.apart]}>
        <Text variant="text1" color="$grey8" lineHeight={22}>
          {shipmentStatusMessage?.text?.trim()}
        </Text>
        {!!time && (
          <Text variant="title5" color="$smokeyGreyDark" lineHeight={26}>
            {withWholeTimes(time)}
          </Text>
        )}
        {(timer === 'off' || timer === 'over') && (
          <>
            <Text
              testID="arrivingTime"
              variant="title5"
              color="$smokeyGreyDark"
              lineHeight={22}
              style={isNearby && styles.roomy}
            >
              {withWholeTimes(shipmentTimingLabel?.suffix?.text?.trim())}
            </Text>
            {!!deliveryLabel && (
              <Picture
                testID="orderStatusTag"
                source={deliveryLabel}
                contentFit="contain"
                style={[styles.label, { aspectRatio }]}
              />
            )}
          </>
        )}
        <TimerSlot timer={timer} details={orderStatusDetails} />
      </View>
      {!!mediaUrl && <Media url={mediaUrl} type={getMediaType(mediaUrl)} fit="cover" style={styles.media} />}
    </View>
  )
}

const styles = tokenStyles({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: '$4',
    borderWidth: 1,
    borderColor: '$grey7',
    borderRadius: '$16',
    backgroundColor: '$white',
  },
  words: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'flex-start',
    justifyContent: 'space-evenly',
    gap: '$1',
    margin: '$4',
  },
  apart: { justifyContent: 'space-between' },
  roomy: { flexGrow: 1, marginTop: 2 },
  label: { height: 24, marginTop: '$1' },
  media: { width: 128, height: 120, margin: '$2', borderRadius: '$12', overflow: 'hidden' },
})
