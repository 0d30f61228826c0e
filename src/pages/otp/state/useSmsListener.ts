import { useEffect, useEffectEvent } from 'react'
import { NativeEventListener, NativeEventName } from '@/core/host/events'

/** Takes the code that the host has read from a message. */
export function useSmsListener(submitOtp: (code: string) => void) {
  const submit = useEffectEvent((code: unknown) => {
    if (code) submitOtp(String(code))
  })
  useEffect(
    () => NativeEventListener.addEventListner(NativeEventName.optReceived, (event) => submit(event?.otp)),
    [],
  )
}
