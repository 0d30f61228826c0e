import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { across, color, gradients } from '@/components/tokens/color'

/** Takes the share that is filled, from 0 to 1. It fills from the start, and moves on from where it is. */
export const ProgressBar = ({ progress }: { progress: number }) => (
  <View role="progressbar" aria-valuenow={Math.round(progress * 100)} style={styles.track}>
    <Animated.View style={[motion.fill, { width: `${Math.min(progress, 1) * 100}%` }]}>
      <LinearGradient colors={gradients.orvantaMarron} {...across} style={StyleSheet.absoluteFill} />
    </Animated.View>
  </View>
)

const motion = css.create({
  fill: {
    height: '100%',
    animationName: { from: { width: 0 } },
    animationDuration: 500,
    transitionProperty: 'width',
    transitionDuration: 500,
  },
})

const styles = StyleSheet.create({
  track: { flex: 1, height: 5, borderRadius: 4, backgroundColor: color.paleRed1, overflow: 'hidden' },
})
