import type { ViewProps } from 'react-native'
import Animated, { css } from 'react-native-reanimated'

/** Lets all the blocks in it shimmer as one: a single opacity moves without the JavaScript thread. */
export const Shimmer = ({ style, ...props }: ViewProps) => (
  <Animated.View role="progressbar" {...props} style={[style, styles.shimmer]} />
)

const styles = css.create({
  shimmer: {
    // Over white, the blocks' colour becomes the shimmer's highlight.
    animationName: { '50%': { opacity: 0.4 } },
    animationDuration: 1200,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
})
