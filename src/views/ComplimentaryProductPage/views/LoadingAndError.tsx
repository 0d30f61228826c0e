/*
 * Two full pages for when there is nothing to show yet: one waits with a spinner, the other says
 * that loading failed. Neither keeps state, and both draw on one stylesheet, so their words and
 * centring match.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Close } from '@/components/icons/icons'
import { Spinner } from '@/components/spinner/Spinner'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { scaleFontSize } from '@/core/utils/screen'
import { ErrorPicture } from './pictures'

export const Loader = () => (
  <View style={[styles.page, styles.centred]}>
    <Spinner size={60} />
    <PlainText style={styles.words}>Loading</PlainText>
  </View>
)

/**
 * There is no retry here: the one way on is onClose. The inner view takes the room left under the
 * button, so the picture and words are centred in that and not in the whole page.
 */
export function ErrorContainer({ onClose }: { onClose: () => void }) {
  // Keeps the button clear of the status bar or notch.
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Pressable role="button" accessibilityLabel="Close" style={styles.close} onPress={onClose}>
        <Close />
      </Pressable>
      <View style={[styles.page, styles.centred]}>
        <ErrorPicture />
        <PlainText style={styles.words}>Error Loading</PlainText>
        <PlainText style={styles.words}>Try Again Later</PlainText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  centred: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  close: { alignSelf: 'flex-end', margin: 16 },
  words: { fontFamily: fonts.medium.family, fontSize: scaleFontSize(14), color: color.brenmarBlack },
})
