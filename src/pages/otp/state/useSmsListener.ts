import { useEffect, useEffectEvent } from 'react'
import { NativeEventListener, NativeEventName } from '@/core/host/events'

export function useSmsListener(submitOtp: (code: string) => void) {
  const submit = useEffectEvent((code: unknown) => {
    if (code) submitOtp(String(code))
  })
  useEffect(
    () => NativeEventListener.addEventListner(NativeEventName.optReceived, (event) => submit(event?.otp)),
    [],
  )
}
