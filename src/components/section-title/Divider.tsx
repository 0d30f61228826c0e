import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { across, color } from '../tokens/color'

const fadeOut = [color.grey4, '#e7e7e700'] as const
export const fadeIn = ['#e7e7e700', color.grey4] as const

/** A rule that fills the rest of its row, fading from one colour to another. */
export default function Divider({ colors = fadeOut }: { colors?: readonly [string, string, ...string[]] }) {
  return (
    <View style={styles.room}>
      <LinearGradient colors={colors} {...across} style={styles.rule} />
    </View>
  )
}

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'center' },
  rule: { height: 1 },
})
