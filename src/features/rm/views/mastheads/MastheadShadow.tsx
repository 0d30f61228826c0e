import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'

/** Falls from a masthead's lower edge onto the list that scrolls under it. */
export const MastheadShadow = () => (
  <LinearGradient colors={['#0000001A', '#00000000']} style={styles.shadow} />
)

const styles = StyleSheet.create({
  shadow: { position: 'absolute', left: 0, right: 0, bottom: -12, height: 12, pointerEvents: 'none' },
})
