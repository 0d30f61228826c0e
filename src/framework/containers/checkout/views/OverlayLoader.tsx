import { Pressable, StyleSheet, View } from 'react-native'
import { Spinner } from '@/components/spinner/Spinner'
import { color } from '@/components/tokens/color'

/** Keeps every touch from the page while something is being changed. */
export const OverlayLoader = () => (
  <Pressable testID="overlay-loader" accessibilityLabel="Please wait" style={styles.layer}>
    <View style={styles.upper}>
      <View style={styles.box}>
        <Spinner size={32} />
      </View>
    </View>
    <View style={styles.lower} />
  </Pressable>
)

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  upper: { flex: 45, alignItems: 'center', justifyContent: 'flex-end' },
  lower: { flex: 55 },
  box: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: color.grey6,
  },
})
