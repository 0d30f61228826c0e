import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { host } from '@/core/host/host'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { LoginAnalytics } from '../analytics/signInEvents'
import { GENERIC_FAILURE, messageOf, sendOtpToPhone } from '../data/signInService'

/** Has a code sent to a phone number and opens the page that takes it. */
export function useGetOtp(openCheck: () => void) {
  const [isLoading, setIsLoading] = useState(false)
  const [error, setError] = useState<{ phoneNumber: string; text: string }>()
  const sendCount = useRef(0)
  const checkToken = useRef('')
  const isWanted = useRef(false)
  const navigation = useNavigation()

  async function getOtp(phoneNumber: string) {
    isWanted.current = true
    setIsLoading(true)
    const result = await sendOtpToPhone(phoneNumber, checkToken.current)
    setIsLoading(false)
    // The customer may have gone back in the meantime, or on without signing in.
    if (!isWanted.current || !navigation.isFocused()) return

    if (result.status === 'error') {
      if (result.data?.is_captcha_required) openCheck()
      else setError({ phoneNumber, text: messageOf(result) || GENERIC_FAILURE })
      return
    }
    LoginAnalytics.onClick('getotpcta')
    host.awaitCodeMessage()
    sendCount.current += 1
    NavigationService.navigate({
      name: ScreenNames.otpScreen,
      params: { phoneNumber, otpSendCount: sendCount.current },
    })
  }

  return {
    isLoading,
    error,
    clearError: () => setError(undefined),
    getOtp,
    giveUp() {
      isWanted.current = false
    },
    sendCount,
    onVerify(token: string) {
      checkToken.current = token
    },
  }
}
