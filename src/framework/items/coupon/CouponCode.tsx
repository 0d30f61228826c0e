import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'

const looks = {
  normal: { ground: '#CCFFDA', ink: '#0D0D0E' },
  disabled: { ground: '#EEEEEE', ink: '#C0C1C3' },
} as const

type Props = { text?: string; variant?: keyof typeof looks }

export const CouponCode = ({ text, variant = 'normal' }: Props) => (
  <View testID="couponCode" style={[styles.pill, { backgroundColor: looks[variant].ground }]}>
    <Text variant="title10" color={looks[variant].ink}>
      {text}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4 },
})
