import { useEffect, useState } from 'react'
import { NativeEventListener } from '@/core/host/events'
import { host } from '@/core/host/host'
import { useCustomerKey } from '@/core/launch/customer'
import { useOnFocus } from '@/core/screens/useOnFront'

/** The host app knows whether the customer is a member, and tells its own screens. */
export const OrvantaStatusBridge = {
  getOrvantaStatus: () => host.getMembershipStatus(),
  setOrvantaStatus: (isMember: boolean) => host.setMembershipStatus(isMember),
}

/** Whether the customer is a member, asked anew whenever the page comes back into sight. */
export function useOrvantaStatus() {
  const customer = useCustomerKey()
  const [isOrvantaMember, setIsOrvantaMember] = useState(false)

  const read = () => {
    OrvantaStatusBridge.getOrvantaStatus().then(
      (isMember) => setIsOrvantaMember(Boolean(isMember)),
      () => {},
    )
  }
  useEffect(read, [customer])
  useEffect(() => NativeEventListener.addViewDidAppearListner(read), [])
  useOnFocus(read)

  return { isOrvantaMember, setIsOrvantaMember }
}
