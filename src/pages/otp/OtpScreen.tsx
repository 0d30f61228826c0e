import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { OTPAnalytics } from '@/pages/loginpage/analytics/signInEvents'
import { HumanCheck, type HumanCheckHandle } from '@/pages/loginpage/human-check/HumanCheck'
import { LoginDescription } from '@/pages/loginpage/views/LoginDescription'
import { LoginFlowBackground } from '@/pages/loginpage/views/LoginFlowBackground'
import { LoginHeader } from '@/pages/loginpage/views/LoginHeader'
import { useCodeEntry } from './state/useCodeEntry'
import { toast, useOtp } from './state/useOtp'
import { useOTPBackhanlder } from './state/useOTPBackhanlder'
import { useSmsListener } from './state/useSmsListener'
import { MessageBox } from './views/MessageBox'
import { OtpBox } from './views/OtpBox'

type Props = { route: { params: { phoneNumber: string; otpSendCount: number } } }

export function OtpScreen({ route }: Props) {
  const { phoneNumber, otpSendCount } = route.params
  const check = useRef<HumanCheckHandle>(null)
  const otp = useOtp(phoneNumber, () => check.current?.open())
  const entry = useCodeEntry(otp)
  const { onBackPress } = useOTPBackhanlder()
  useSmsListener(entry.submitOtp)

  useEffect(() => {
    OTPAnalytics.sendPageViewed()
    if (otpSendCount > 1) toast('OTP Sent Again', 'success')
  }, [otpSendCount])

  return (
    <LoginFlowBackground>
      <View style={styles.content}>
        <LoginHeader showSkip={false} onBackPress={onBackPress} />
        <LoginDescription title="Verify with OTP sent to" subText={`+91 ${phoneNumber}`} />
        <OtpBox
          code={entry.code}
          type={entry.result.type}
          isLoading={entry.isLoading}
          onChange={entry.submitOtp}
        />
        <MessageBox
          result={entry.result}
          resendWait={entry.resendWait}
          canResendNow={otp.canResendNow}
          isLimitReached={entry.isLimitReached}
          resend={entry.resend}
        />
      </View>
      <HumanCheck ref={check} onVerify={otp.onVerify} />
    </LoginFlowBackground>
  )
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16 } })
