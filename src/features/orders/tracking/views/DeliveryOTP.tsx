/*
 * Shows the delivery code as a row of boxes, one per character, with a message beneath.
 */
import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { TrackingCard } from './TrackingCard'

type Props = { otp: string; message?: string }

/** The code by which the courier knows the customer. */
export const DeliveryOTP = ({ otp, message }: Props) => {
  // String() guards against a code that arrives as a number, which could not be spread. 4821
  // becomes four boxes, and the label '4 8 2 1' groups them for a screen reader, with spaces so
  // that the digits can be read one by one.
  const digits = [...String(otp)]
  return (
    <TrackingCard style={styles.card}>
      <Text variant="title6" color="$smokeyGreyDark">
        OTP for Delivery
      </Text>
      <View accessible accessibilityLabel={digits.join(' ')} style={styles.digits}>
        {digits.map((digit, index) => (
          <View key={index} style={styles.digit}>
            <Text variant="title4" color="#000000">
              {digit}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.rule} />
      <Text variant="text2" color="$grey1">
        {message}
      </Text>
    </TrackingCard>
  )
}

const styles = tokenStyles({
  card: { gap: '$3', borderColor: '$grey5' },
  digits: { flexDirection: 'row', gap: '$3' },
  digit: {
    flex: 1,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.2,
    borderColor: '$blue3',
    borderRadius: '$6',
    backgroundColor: '$blue2',
  },
  rule: { height: 1, backgroundColor: '$grey6' },
})
