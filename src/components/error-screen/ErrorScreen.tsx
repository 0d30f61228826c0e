import { Pressable, StyleSheet, View } from 'react-native'
import { Retry } from '../icons/icons'
import { Text } from '../text/Text'
import { color } from '../tokens/color'
import { space } from '../tokens/scales'
import { ErrorIllustration } from './ErrorIllustration'

/** Stands in for a page whose load has failed. */
export function ErrorScreen({ refetch }: { refetch: () => void }) {
  return (
    <View style={styles.page}>
      <ErrorIllustration />
      <Text variant="text1">Oops! Something went wrong.</Text>
      <Text variant="text2">Please try again.</Text>
      <Pressable
        testID="retry"
        accessibilityLabel="Try again"
        role="button"
        onPress={() => refetch()}
        style={styles.retry}
      >
        <Retry size={19} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.white },
  retry: { width: 44, height: 44, marginTop: space[2], alignItems: 'center', justifyContent: 'center' },
})
