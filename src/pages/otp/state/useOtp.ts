import { useRef, useState } from 'react'
import { ToastService, ToastType } from '@/components/toast/ToastService'
import { host } from '@/core/host/host'
import { useIsHere } from '@/core/utils/useIsHere'
import { OTPAnalytics } from '@/pages/loginpage/analytics/signInEvents'
import { handOff } from '@/pages/loginpage/data/handOff'
import { confirmOTP, GENERIC_FAILURE, messageOf, sendOtpToPhone } from '@/pages/loginpage/data/signInService'

/** The customer sees the accepted code for a moment before the host takes over. */
const HAND_OFF_DELAY = 800

export type OtpResult = {
  /** "nuetral" when a human-verification check has been opened instead. */
  type: 'nuetral' | 'safe' | 'danger'
  message?: string
  /** Seconds, where the service has had enough of sending codes. */
  waitingTime?: number
}

export const toast = (message: string, state: 'success' | 'error') =>
  ToastService.showToast(message, { type: ToastType.androidToast, state })

/** Has codes verified and sent anew. A passed check counts for one request of the kind that asked for it. */
export function useOtp(phoneNumber: string, openCheck: () => void) {
  const tokens = useRef({ otp: '', resend: '' })
  const purpose = useRef<'otp' | 'resend'>('resend')
  const isHere = useIsHere()
  const [canResendNow, setCanResendNow] = useState(false)

  const takeToken = (kind: 'otp' | 'resend') => {
    const token = tokens.current[kind]
    tokens.current[kind] = ''
    return token
  }
  const askForCheck = (kind: 'otp' | 'resend'): OtpResult => {
    purpose.current = kind
    openCheck()
    return { type: 'nuetral' }
  }

  async function verifyOtp(code: string): Promise<OtpResult> {
    OTPAnalytics.onOTPEntered()
    const result = await confirmOTP(phoneNumber, code, takeToken('otp'))
    // Who has gone back may be signing in with another number by now.
    if (!isHere()) return { type: 'nuetral' }
    const { status, data } = result
    if (status === 'error') {
      if (data?.is_captcha_required) return askForCheck('otp')
      // Unless the service has judged the code, it may well be right.
      const isJudged = typeof data?.status === 'string'
      return { type: 'danger', message: messageOf(result) || (isJudged ? undefined : GENERIC_FAILURE) }
    }
    OTPAnalytics.onLogIn(data?.data)
    setTimeout(() => handOff.byCode(result), HAND_OFF_DELAY)
    return { type: 'safe' }
  }

  async function resendOtp(): Promise<OtpResult> {
    const result = await sendOtpToPhone(phoneNumber, takeToken('resend'))
    if (!isHere()) return { type: 'nuetral' }
    const { status, data } = result
    setCanResendNow(false)
    if (status === 'success') {
      host.awaitCodeMessage()
      toast(messageOf(result) || 'OTP Sent Again', 'success')
      return { type: 'safe' }
    }
    if (data?.is_captcha_required) return askForCheck('resend')
    const message = messageOf(result) || 'Resend OTP Failed, please try again!'
    toast(message, 'error')
    return { type: 'danger', message, waitingTime: data?.wait_time || undefined }
  }

  function onVerify(token: string) {
    tokens.current[purpose.current] = token
    if (purpose.current === 'otp') setCanResendNow(true)
  }

  return { verifyOtp, resendOtp, onVerify, canResendNow }
}
