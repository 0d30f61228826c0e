import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { color } from '@/components/tokens/color'

/** Lets what scrolls sideways vanish at the left edge of its row. */
export const LeadingFade = () => (
  <LinearGradient
    colors={[color.grey11, '#FCFAF700']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={styles.fade}
  />
)

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 20, pointerEvents: 'none' },
})
