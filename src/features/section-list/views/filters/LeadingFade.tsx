import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { across, color } from '@/components/tokens/color'

/** Lets what scrolls sideways vanish at the left edge of its row. */
export const LeadingFade = () => (
  <LinearGradient colors={[color.grey11, '#FCFAF700']} {...across} style={styles.fade} />
)

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 20, pointerEvents: 'none' },
})
