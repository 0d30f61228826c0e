import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { MarkupText } from '@/components/text/MarkupText'
import { color } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { host } from '@/core/host/host'
import type { PayOnDelivery } from '../state/switches'

type Props = {
  buttonText: string
  onPress: () => void
  /** Take the place of the one button where the customer may pay at the door. */
  payOnDelivery: PayOnDelivery[]
  onPayOnDeliveryPress: (action: string) => void
}

export function CheckoutButtonDock({ buttonText, onPress, payOnDelivery, onPayOnDeliveryPress }: Props) {
  const marginBottom = host.platform === 'android' ? 10 : 0
  if (payOnDelivery.length === 0) {
    return (
      <Button
        testID="checkout-bottom-section-button"
        size="large"
        text={buttonText}
        onPress={onPress}
        marginBottom={marginBottom}
      />
    )
  }
  return (
    <View style={[styles.row, { marginBottom }]}>
      {payOnDelivery.map(({ action, ctaText, isPrimary }) => (
        <Button
          key={action}
          testID={`checkout-bottom-section-button-${action}`}
          size="large"
          hierarchy={isPrimary ? 'primary' : 'secondary'}
          buttonStyle={{ paddingHorizontal: undefined }}
          onPress={() => onPayOnDeliveryPress(action)}
          minWidth={130}
          flex={action === 'pod' ? 1 : undefined}
        >
          <MarkupText markup={ctaText} style={[styles.label, isPrimary && styles.onPrimary]} />
        </Button>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  label: { fontFamily: fonts.bold.family, fontSize: 14, color: color.heartyRed },
  onPrimary: { color: color.white },
})
