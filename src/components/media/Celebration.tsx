import { StyleSheet } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import LegacyColors from '../tokens/LegacyColors'
import { Lottie, type LottieProps } from './Lottie'

type Props = Pick<LottieProps, 'source' | 'testID'> & { onFinish: () => void }

const FADE = 500

/** Plays an animation once over the whole page. */
export const Celebration = ({ source, testID, onFinish }: Props) => (
  <Animated.View
    testID={testID}
    entering={FadeIn.duration(FADE)}
    exiting={FadeOut.duration(FADE)}
    style={styles.layer}
  >
    <Lottie source={source} loop={false} onFinish={onFinish} style={styles.animation} />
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
