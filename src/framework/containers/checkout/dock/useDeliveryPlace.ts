import { useEffect, useState } from 'react'
import { host } from '@/core/host/host'
import type { PlaceName } from '@/core/host/checkout'
import { isFilled } from '../models/orderButton'
import type { AddressValue } from '../models/sections'

/** The address of the order, or where the customer is while there is none. */
export function useDeliveryPlace(address?: AddressValue): PlaceName | undefined {
  const [currentLocation, setCurrentLocation] = useState<PlaceName>()
  const hasAddress = isFilled(address)

  useEffect(() => {
    if (!hasAddress) host.checkout.getCurrentLocation().then(setCurrentLocation, () => {})
  }, [hasAddress])

  return hasAddress ? address : currentLocation
}
