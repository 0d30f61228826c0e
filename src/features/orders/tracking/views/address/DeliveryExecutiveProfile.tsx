/*
 * Shows the courier's picture and message, a call button where calling makes sense, and a notice
 * beneath when the shipment carries one. The canCall flag rules both the button and what the event
 * on mount says about it. A tap on the button sends an event of its own and then hands the number
 * to the phone's dialler.
 */
import { useEffect, useEffectEvent } from 'react'
import { Linking, View } from 'react-native'
import { Person, Phone } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { notify } from '@/core/reporting/notify'
import { statusOf } from '../../data/deliveryTimer'
import type { DeliveryExecutive, ShipmentDetail } from '../../data/records'
import { handleClickEvent, sendCourierSeen } from '../../trackingEvents'
import { RescheduleNotice } from './RescheduleNotice'

type Props = { shipment: ShipmentDetail; courier: DeliveryExecutive; onHelp: () => void }

/** The courier, whom the customer can call while the shipment is under way. */
export function DeliveryExecutiveProfile({ shipment, courier, onHelp }: Props) {
  const { profileImage, riderMessage, riderMessageColor, instruction, phone, deName } = courier
  const notice = shipment.deliveryDetails?.cnrData
  const status = statusOf(shipment)
  // Calling needs a number and a shipment that is neither delivered nor rejected. A notice with a
  // ctaLabel also takes the button away, since it brings its own link; a notice without one leaves
  // it. So a phone number with the status 'delivered' gives false.
  const canCall = Boolean(phone) && !notice?.ctaLabel && !['delivered', 'rejected'].includes(status)

  // Passes on whether the call button shows, not the number: with a phone the expression yields
  // canCall, without one the empty phone value.
  const reportSeen = useEffectEvent(() => sendCourierSeen(shipment, phone && canCall))
  // The empty list sends the event on mount and not again when the status or the number changes
  // later.
  useEffect(() => reportSeen(), [])

  // The tap is reported first. openURL rejects where the device can't open tel: links, and the
  // catch hands that to notify instead of leaving the rejection unhandled.
  function call() {
    handleClickEvent({
      clickName: 'callDE',
      index: 0,
      context: JSON.stringify({ deName, riderMessage, instruction }),
      sourceInfo: shipment.shipmentId,
    })
    Linking.openURL(`tel:${phone}`).catch(notify)
  }

  // The instruction gives way when the shipment is rejected or the notice has a link. An empty
  // riderMessageColor falls back to grey just as a missing one does.
  return (
    <View>
      <View style={styles.row}>
        {profileImage ? (
          <Picture source={profileImage} style={styles.photo} />
        ) : (
          <View style={[styles.photo, styles.placeholder]}>
            <Person size={22} color={color.grey8} />
          </View>
        )}
        <View style={styles.words}>
          <Text
            variant="title8"
            numberOfLines={2}
            style={{ color: riderMessageColor || color.smokeyGreyLight }}
          >
            {riderMessage}
          </Text>
          {!!instruction && status !== 'rejected' && !notice?.ctaLabel && (
            <Text variant="text2" color="$grey1">
              {instruction}
            </Text>
          )}
        </View>
        {canCall && (
          <AnimatedPressable
            accessibilityLabel={`Call ${deName ?? 'the courier'}`}
            role="button"
            hitSlop={5}
            style={styles.call}
            onPress={call}
          >
            <Phone size={18} color={color.heartyRed} />
          </AnimatedPressable>
        )}
      </View>
      {notice && <RescheduleNotice {...notice} onHelp={onHelp} />}
    </View>
  )
}

/**
 * A radius of 18 is half of 36, which makes circles of the photo, its placeholder and the call
 * button.
 */
const styles = tokenStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: '$4' },
  photo: { width: 36, height: 36, borderRadius: 18 },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: '$grey5' },
  words: { flex: 1 },
  call: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '$grey4',
    borderRadius: 18,
  },
})
