/*
 * Derives what the delivery timer should show from a shipment, the remote switches and a countdown
 * to the promised time, and tells the caller when that countdown has run out.
 */
import { useState } from 'react'
import { RemoteConfig, toRecord } from '@/core/config/RemoteConfig'
import { MINUTE, useCountdown } from '@/core/utils/useCountdown'
import { useOnChange } from '@/core/utils/useOnChange'
import { deliveryTimer } from '../data/deliveryTimer'
import type { ShipmentDetail } from '../data/records'

/** What the delivery timer shows now. Calls back when the promised time comes while the customer watches. */
export function useDeliveryTimer(shipment: ShipmentDetail, onDue: () => void) {
  const [switches] = useState(() =>
    toRecord(RemoteConfig.getValueInSync(RemoteConfig.keys.delivery_timer_enabled)),
  )
  // A date that cannot be parsed gives NaN here, not an exception.
  const due = Date.parse(shipment.orderStatusDetails?.orderDeliveryAt ?? '')
  const minutesLeft = useCountdown(due, MINUTE)
  const timer = deliveryTimer(shipment, switches, minutesLeft)

  // A countdown that ends with 3 minutes left, say, stays silent.
  useOnChange(timer === 'countdown', (isCounting) => {
    if (!isCounting && minutesLeft === 0) onDue()
  })
  return timer
}
