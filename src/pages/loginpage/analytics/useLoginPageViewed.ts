import { useNavigation } from '@react-navigation/native'
import type { RefObject } from 'react'
import { useOnFocus } from '@/core/screens/useOnFront'
import { useOnChange } from '@/core/utils/useOnChange'
import {
  LoginAnalytics,
  LoginAnalyticsData,
  onboardingPageName,
  otpPageName,
  truecallerPopup,
} from './signInEvents'

type Arrival = {
  /** How many codes the page has had sent. Above 0 the customer is back from entering one. */
  sendCount: RefObject<number>
  isButtonClicked: boolean
  hasTruecallerFailed: boolean
}

/** Tells of the page each time it comes to the front, and once more when a Truecaller sign-in fails on it. */
export function useLoginPageViewed({ sendCount, isButtonClicked, hasTruecallerFailed }: Arrival) {
  const navigation = useNavigation()

  const tell = () => {
    const isBack = sendCount.current > 0
    LoginAnalytics.sendPageViewed({
      source: hasTruecallerFailed ? truecallerPopup : isBack ? otpPageName : onboardingPageName,
      sourceType: isBack && isButtonClicked ? 'click' : 'previouspage',
      sourceInfo: LoginAnalyticsData.backPress,
    })
    LoginAnalyticsData.backPress = 'NA'
  }
  useOnFocus(tell)
  useOnChange(hasTruecallerFailed, () => navigation.isFocused() && tell())
}
