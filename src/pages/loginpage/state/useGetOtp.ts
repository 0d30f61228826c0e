import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { host } from '@/core/host/host'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { LoginAnalytics } from '../analytics/signInEvents'
import { sendOtpToPhone } from '../data/signInService'

/** Has a code sent to a phone number and opens the page that takes it. */
export function useGetOtp(openCheck: () => void) {
  const [isLoading, setIsLoading] = useState(false)
  const [error, setError] = useState<string>()
  const sendCount = useRef(0)
  const checkToken = useRef('')
  const navigation = useNavigation()

  async function getOtp(phoneNumber: string) {
    setIsLoading(true)
    const { status, data } = await sendOtpToPhone(phoneNumber, checkToken.current)
    setIsLoading(false)
    // The customer may have gone back in the meantime.
    if (!navigation.isFocused()) return

    if (status === 'error') {
      if (data?.is_captcha_required) openCheck()
      else setError(data?.message || 'Something went wrong, please try again!')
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
    sendCount,
    onVerify(token: string) {
      checkToken.current = token
    },
  }
}
