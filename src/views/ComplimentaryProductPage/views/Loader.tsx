/*
 * Fills the page with a centred spinner and the word under it. The text style is declared after
 * the component, which works because it is read only on render.
 */
import { StyleSheet, View } from 'react-native'
import { Spinner } from '@/components/spinner/Spinner'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import { scaleFontSize } from '@/core/utils/screen'

export const Loader = () => (
  <View style={styles.page}>
    <Spinner size={60} />
    <PlainText style={words}>Loading</PlainText>
  </View>
)

/**
 * "as const" keeps the weight a literal, as text styles need.
 */
export const words = { fontSize: scaleFontSize(14), fontWeight: '500', color: color.brenmarBlack } as const

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.white },
})
