import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'

/** Stands for a page that is still to come, and says which. */
export const placeholder = <Props extends object>(name: string) =>
  function PlaceholderPage(_props: Props) {
    return (
      <View style={styles.page} testID={`placeholder-${name}`}>
        <Text variant="title4">{name}</Text>
        <Text variant="text1" color="$grey9">
          This page is on its way.
        </Text>
      </View>
    )
  }

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, backgroundColor: color.white },
})
