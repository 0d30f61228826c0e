/*
 * Puts the login page together and owns just the phone number. `useGetOtp` runs the request for a
 * code and opens the human check through the ref when one is needed; the check's answer returns to
 * it through `onVerify`. `useTruecaller` runs alongside and covers the page with a spinner while
 * it is busy, and both feed the page view analytics.
 */
import { useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { color } from '@/components/tokens/color'
import { useLoginPageViewed } from './analytics/useLoginPageViewed'
import { HumanCheck, type HumanCheckHandle } from './human-check/HumanCheck'
import { useGetOtp } from './state/useGetOtp'
import { useTruecaller } from './state/useTruecaller'
import { GetOtpButton } from './views/GetOtpButton'
import { LoginDescription } from './views/LoginDescription'
import { LoginFlowBackground } from './views/LoginFlowBackground'
import { LoginHeader } from './views/LoginHeader'
import { PHONE_LENGTH, PhoneBox } from './views/PhoneBox'

type Props = { route: { params?: { isButtonClicked?: boolean; isTruecallerEnabled?: boolean } } }

export function LoginPage({ route }: Props) {
  // A route opened without params counts as reached by a button, with Truecaller off.
  const { isButtonClicked = true, isTruecallerEnabled = false } = route.params ?? {}
  const [phoneNumber, setPhoneNumber] = useState('')
  const check = useRef<HumanCheckHandle>(null)
  // The ref is read when the check is needed, not during this render, when the handle may still be
  // null.
  const { isLoading, error, getOtp, giveUp, sendCount, onVerify } = useGetOtp(() => check.current?.open())
  const truecaller = useTruecaller(isTruecallerEnabled)
  useLoginPageViewed({ sendCount, isButtonClicked, hasTruecallerFailed: truecaller.hasFailed })

  // Gives up the request under way on each edit. Otherwise a code sent to the old number would
  // take the customer on to the next page.
  const changeNumber = (next: string) => {
    setPhoneNumber(next)
    giveUp()
  }
  return (
    <LoginFlowBackground>
      <View style={styles.content}>
        <LoginHeader onSkip={giveUp} />
        <LoginDescription title="Login with your mobile number" />
        <PhoneBox
          phoneNumber={phoneNumber}
          onChange={changeNumber}
          error={error}
          showTruecallerFlow={isTruecallerEnabled}
        />
      </View>
      <GetOtpButton
        isButtonActive={phoneNumber.length === PHONE_LENGTH}
        isLoading={isLoading}
        getOtp={() => getOtp(phoneNumber)}
      />
      <HumanCheck ref={check} onVerify={onVerify} />
      {truecaller.isBusy && (
        <View style={styles.overlay}>
          <ActivityIndicator size="large" color={color.heartyRed} />
        </View>
      )}
    </LoginFlowBackground>
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  overlay: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: 'rgba(0,0,0,.5)' },
})
