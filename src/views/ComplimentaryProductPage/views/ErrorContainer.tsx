import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Close } from '@/components/icons/icons'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import { ErrorPicture } from './pictures'
import { words } from './Loader'

export function ErrorContainer({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Pressable role="button" accessibilityLabel="Close" style={styles.close} onPress={onClose}>
        <Close />
      </Pressable>
      <View style={styles.content}>
        <ErrorPicture />
        <PlainText style={words}>Error Loading</PlainText>
        <PlainText style={words}>Try Again Later</PlainText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  close: { alignSelf: 'flex-end', margin: 16 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
})
