import { ActivityIndicator, StyleSheet, type ViewProps, type ViewStyle } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { BlockingPressable } from '@/components/pressable/BlockingPressable'
import { Sign } from '@/components/stepper/StepperFrame'
import { boxes, type ButtonSize, raised } from './sizes'

type Props = ViewProps & { size: ButtonSize; isLoading?: boolean; onPress: () => void }

/** The red face of a product that the cart does not hold. */
export function AddButton({ size, isLoading, style, ...button }: Props) {
  return (
    <BlockingPressable
      accessibilityLabel="Add"
      {...button}
      style={[styles.face, boxes[size], gaps[size], style]}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={LegacyColors.WHITE} />
      ) : (
        <>
          <PlainText style={styles.word}>Add</PlainText>
          {size !== 'NARROW' && <Sign symbol="+" color={LegacyColors.WHITE} />}
        </>
      )}
    </BlockingPressable>
  )
}

const gaps: { [Size in ButtonSize]?: ViewStyle } = { REGULAR: { gap: 23 }, LARGE: { gap: 12 } }

const styles = StyleSheet.create({
  face: {
    ...raised,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: LegacyColors.HEARTY_RED,
  },
  word: { ...Typography.title8, color: LegacyColors.WHITE, fontWeight: '700' },
})
