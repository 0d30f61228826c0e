import { Pressable, StyleSheet, View } from 'react-native'
import { CheckCircle } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { getFormattedTime, SECOND, useCountdown } from '@/core/utils/useCountdown'
import type { Wait } from '../state/useCodeEntry'
import type { OtpResult } from '../state/useOtp'

type Props = {
  result: OtpResult
  resendWait: Wait
  canResendNow: boolean
  isLimitReached: boolean
  resend: () => void
}

/** Says what came of the code, and when there can be another. */
export function MessageBox({ result, resendWait, canResendNow, isLimitReached, resend }: Props) {
  const secondsLeft = useCountdown(resendWait.until, SECOND, resendWait.seconds)
  if (result.type === 'safe') {
    return (
      <View style={styles.row}>
        <CheckCircle size={14} color={color.leafGreen1} />
        <Text variant="text2" color="$leafGreen1">
          Successfully Verified
        </Text>
      </View>
    )
  }
  return (
    <>
      <View style={styles.row}>
        <Text variant="text2" color="$grey3">
          {isLimitReached ? 'OTP Limit Reached! ' : 'Didn’t receive the OTP? '}
        </Text>
        {canResendNow || secondsLeft === 0 ? (
          <Pressable role="button" hitSlop={5} onPress={resend}>
            <Text variant="text2" color="$heartyRed">
              Resend OTP
            </Text>
          </Pressable>
        ) : (
          <Text variant="text2" color="$grey3">
            Resend in {getFormattedTime(secondsLeft)}
          </Text>
        )}
      </View>
      {result.type === 'danger' && (
        <Text role="alert" variant="text2" color="#CE0000" marginTop="$1">
          {result.message || 'Incorrect OTP, Please try again'}
        </Text>
      )}
    </>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } })
