import { View } from 'react-native'
import { CheckCircle } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import type { RefundStep } from '../../data/refunds'

type Props = { state: RefundStep; isLastItem: boolean }

export const RefundStepItem = ({ state, isLastItem }: Props) => (
  <View style={styles.step}>
    <View style={styles.track}>
      <StepMark status={state.status?.toLowerCase()} />
      {!isLastItem && <View style={styles.line} />}
    </View>
    <View style={styles.words}>
      <Text variant="title9" color="$smokeyGreyDark">
        {state.displayText}
      </Text>
      {!!state.updatedAt && (
        <Text variant="text2" color="$grey1">
          {state.updatedAt}
        </Text>
      )}
      {!!state.description && (
        <Text variant="text2" color="$grey1" numberOfLines={5}>
          {state.description}
        </Text>
      )}
    </View>
  </View>
)

function StepMark({ status }: { status?: string }) {
  if (status === 'initiated') return <View style={styles.circle} />
  if (status !== 'processing') return <CheckCircle size={16} color={color.leafGreen1} />
  return (
    <View style={[styles.circle, styles.underWay]}>
      <View style={styles.dot} />
    </View>
  )
}

const styles = tokenStyles({
  step: { flexDirection: 'row', gap: '$3' },
  track: { width: 16, alignItems: 'center' },
  line: { flex: 1, width: 1, marginVertical: '$0', backgroundColor: '$leafGreen1' },
  words: { flex: 1, paddingBottom: '$3' },
  circle: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: '$grey3',
    borderRadius: '$8',
  },
  underWay: { borderColor: '$leafGreen1' },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '$leafGreen1' },
})
