import Animated, { css } from 'react-native-reanimated'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'

/** Slides up over the foot of a tile, and down again after a while. */
export const BoxToast = ({ message }: { message?: string }) => (
  <Animated.View style={[styles.strip, motion.upAndDown]} testID="box-toast">
    <Text variant="title11" color="$white" textAlign="center">
      {message}
    </Text>
  </Animated.View>
)

const WAY = 300
const END = 2600

const share = (ms: number) => `${(ms / END) * 100}%` as const
const hidden = { transform: [{ translateY: '150%' as const }] }
const shown = { transform: [{ translateY: '0%' as const }] }

const motion = css.create({
  upAndDown: {
    animationName: css.keyframes({
      from: hidden,
      [share(WAY)]: hidden,
      [share(2 * WAY)]: shown,
      [share(END - WAY)]: shown,
      to: hidden,
    }),
    animationDuration: END,
    animationFillMode: 'both',
  },
})

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: 4,
    paddingHorizontal: 16,
    backgroundColor: color.leafGreen1,
  },
})
