import { NavigationService } from '@/core/navigation/NavigationService'
import { useBackHandler } from '@/core/navigation/useBackHandler'
import { LoginAnalyticsData, OTPAnalytics } from '@/pages/loginpage/analytics/signInEvents'

function tell(kind: 'softback' | 'hardback') {
  LoginAnalyticsData.backPress = kind
  OTPAnalytics.onBackClick(kind)
}
const onHardwareBack = () => tell('hardback')

const onBackPress = () => {
  NavigationService.goBack()
  tell('softback')
}

/** Lets the login page know in which way the customer comes back to it. */
export function useOTPBackhanlder() {
  useBackHandler(onHardwareBack)
  return { onBackPress }
}
