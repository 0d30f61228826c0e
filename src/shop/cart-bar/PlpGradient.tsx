import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'

/** Fades what scrolls behind the foot of the page. */
export const PlpGradient = () => (
  <LinearGradient
    pointerEvents="none"
    colors={['rgba(255,255,255,0)', 'rgba(255,255,255,0.5)', 'rgba(255,255,255,1)']}
    style={styles.foot}
  />
)

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 30 },
})
