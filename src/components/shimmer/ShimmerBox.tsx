import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { css } from 'react-native-reanimated'

/** Lets a light sweep over what stands in it, again and again. */
export const ShimmerBox = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    {children}
    <Animated.View style={styles.sweep} />
  </View>
)

const WAIT = 700
const SWEEP = 1200

const gradient = 'linear-gradient(102deg, #FFFFFF00 37%, #FFFFFF 45%, #FFFFFF 62%, #FFFFFF00 70%)'

/** The apps and the browser have a name each for it. */
const light = { experimental_backgroundImage: gradient, backgroundImage: gradient }

const sweeping = css.keyframes({
  [`${(WAIT / (WAIT + SWEEP)) * 100}%`]: { transform: [{ translateX: '-100%' }] },
  from: { transform: [{ translateX: '-100%' }] },
  to: { transform: [{ translateX: '100%' }] },
})

const styles = css.create({
  box: { overflow: 'hidden' },
  sweep: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    ...light,
    animationName: sweeping,
    animationDuration: WAIT + SWEEP,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
})
