import { Pressable, StyleSheet, View } from 'react-native'
import { useOnReconnect } from '@/core/requests/useOnReconnect'
import { Retry } from '../icons/icons'
import { Text } from '../text/Text'
import { color } from '../tokens/color'
import { space } from '../tokens/scales'
import { ErrorIllustration } from './ErrorIllustration'

type Props = { refetch: () => void; title?: string; text?: string }

/** Stands in for a page whose load has failed, and tries again by itself when a lost connection is back. */
export function ErrorScreen({
  refetch,
  title = 'Oops! Something went wrong.',
  text = 'Please try again.',
}: Props) {
  useOnReconnect(refetch)

  return (
    <View style={styles.page}>
      <ErrorIllustration />
      <Text variant="text1" textAlign="center">
        {title}
      </Text>
      <Text variant="text2" textAlign="center">
        {text}
      </Text>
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
