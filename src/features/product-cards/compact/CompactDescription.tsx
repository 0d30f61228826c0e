import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'

/** The description in brackets. The closing one stays when the words are cut. */
export const CompactDescription = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <Text variant="text2" color="$grey1" numberOfLines={1} style={styles.words}>
      ({text}
    </Text>
    <Text variant="text2" color="$grey1">
      )
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', maxWidth: '85%' },
  words: { flexShrink: 1 },
})
