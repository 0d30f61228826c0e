import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'

export const LoginDescription = ({ title, subText }: { title: string; subText?: string }) => (
  <View style={styles.words}>
    <Text variant="title4">{title}</Text>
    {!!subText && (
      <Text variant="title7" color="$smokeyGreyDark">
        {subText}
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({ words: { gap: 4, marginTop: 24, marginBottom: 16 } })
