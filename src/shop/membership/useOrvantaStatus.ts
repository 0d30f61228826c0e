import { useEffect, useState } from 'react'
import { NativeEventListener } from '@/core/host/events'
import { useOnFocus } from '@/core/navigation/useOnFocus'
import { OrvantaStatusBridge } from './OrvantaStatusBridge'

/** Whether the customer is a member, asked anew whenever the page comes back into sight. */
export function useOrvantaStatus() {
  const [isOrvantaMember, setIsOrvantaMember] = useState(false)

  const read = () => {
    OrvantaStatusBridge.getOrvantaStatus().then(
      (isMember) => setIsOrvantaMember(Boolean(isMember)),
      () => {},
    )
  }
  useEffect(read, [])
  useEffect(() => NativeEventListener.addViewDidAppearListner(read), [])
  useOnFocus(read)

  return { isOrvantaMember, setIsOrvantaMember }
}
