/*
 * Draws the card with the delivery address and, above it, the courier when there is one who may be
 * shown. Both parts read from the shipment's deliveryDetails, and onHelp is only passed on to the
 * profile.
 */
import { View } from 'react-native'
import { Pin } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import type { ShipmentDetail } from '../../data/records'
import { TrackingCard } from '../TrackingCard'
import { DeliveryExecutiveProfile } from './DeliveryExecutiveProfile'

type Props = { shipment: ShipmentDetail; onHelp: () => void }

/** Where the shipment goes, and who brings it. */
export function Address({ shipment, onHelp }: Props) {
  const { deliveryDetails } = shipment
  // Without delivery details nothing is drawn, so no empty frame is left on the page.
  if (!deliveryDetails) return null
  const { deliveryExecutive, canShowDeliveryExecutiveDetails, addressLabel, deliveryAddress } =
    deliveryDetails
  // The flag must be exactly true, so a missing one hides the courier. The label 'Home' with the
  // address ' 12 Hill Road ' reads 'Home, 12 Hill Road'.
  return (
    <TrackingCard testID="selectedAddressNudge">
      {deliveryExecutive && canShowDeliveryExecutiveDetails === true && (
        <>
          <DeliveryExecutiveProfile shipment={shipment} courier={deliveryExecutive} onHelp={onHelp} />
          <View style={styles.rule} />
        </>
      )}
      <View style={styles.row}>
        <Pin size={18} />
        <Text variant="text2" color="$grey1" numberOfLines={1} flex={1}>
          {!!addressLabel && <Text variant="title10">{addressLabel}, </Text>}
          {deliveryAddress?.trim()}
        </Text>
      </View>
    </TrackingCard>
  )
}

const styles = tokenStyles({
  rule: { height: 1, marginVertical: '$4', backgroundColor: '$grey6' },
  row: { flexDirection: 'row', alignItems: 'center', gap: '$2' },
})
