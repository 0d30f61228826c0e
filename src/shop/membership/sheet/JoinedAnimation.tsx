import { StyleSheet } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { Lottie } from '@/components/media/Lottie'
import LegacyColors from '@/components/tokens/LegacyColors'
import joined from '@assets/animations/joined.json'

const FADE = 500

/** Covers the page for a moment. The animation itself waits until the layer has faded in. */
export const JoinedAnimation = ({ onFinish }: { onFinish: () => void }) => (
  <Animated.View entering={FadeIn.duration(FADE)} exiting={FadeOut.duration(FADE)} style={styles.layer}>
    <Lottie source={joined} loop={false} onFinish={onFinish} style={styles.animation} />
  </Animated.View>
)

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: LegacyColors.TRANSLUCENT_BG,
  },
  animation: { width: '100%', aspectRatio: 1 },
})
