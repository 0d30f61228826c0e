import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import type { Fact } from '../../data/facts'

/** Weight, pieces and time, side by side under their names. */
export const DescriptionBox = ({ facts }: { facts: Fact[] }) =>
  facts.length > 0 && (
    <View style={styles.box} testID="description-box">
      {facts.map(({ title, value }, index) => (
        <View
          key={index}
          style={[styles.cell, index > 0 && styles.next, title.includes(' ') && styles.yielding]}
        >
          <Text variant="text3" color="$grey1" testID="description-box-label">
            {title}
          </Text>
          <Text variant="title11" color="$grey9" testID="description-box-value">
            {value}
          </Text>
        </View>
      ))}
    </View>
  )

const styles = tokenStyles({
  box: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    marginTop: '$1',
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: '$grey5',
    borderRadius: '$8',
    backgroundColor: '#FCFCFC',
  },
  cell: { paddingHorizontal: 6, justifyContent: 'space-between' },
  // A single word would break in its middle.
  yielding: { flexShrink: 1 },
  next: { borderLeftWidth: 1, borderColor: '$grey5' },
})
