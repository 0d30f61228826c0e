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
  const [error, setError] = useState<string>()
  const sendCount = useRef(0)
  const checkToken = useRef('')
  const newest = useRef({})
  const navigation = useNavigation()

  async function getOtp(phoneNumber: string) {
    const own = (newest.current = {})
    setIsLoading(true)
    const result = await sendOtpToPhone(phoneNumber, checkToken.current)
    if (own !== newest.current) return
    setIsLoading(false)
    // The customer may have gone back in the meantime.
    if (!navigation.isFocused()) return

    if (result.status === 'error') {
      if (result.data?.is_captcha_required) openCheck()
      else setError(messageOf(result) || GENERIC_FAILURE)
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
    getOtp,
    /** The customer goes on without signing in, or with another number. */
    giveUp() {
      newest.current = {}
      setIsLoading(false)
      setError(undefined)
    },
    sendCount,
    onVerify(token: string) {
      checkToken.current = token
    },
  }
}
