/*
 * Lays a gradient over its children and moves it from one full width left of the box to one full
 * width right, while the box clips whatever lies outside. The layer takes no touches, so the
 * children can still be pressed.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { css } from 'react-native-reanimated'

/**
 * The same white without opacity, so the edges of the light fade without a tint.
 */
const clear = '#FFFFFF00'
const light = '#FFFFFF'

/** Lets a light sweep over what stands in it, again and again. */
export const ShimmerBox = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    {children}
    <Animated.View style={styles.sweep}>
      <LinearGradient
        colors={[clear, clear, light, light, light, clear, clear]}
        start={{ x: 0.3, y: 0.2 }}
        end={{ x: 0.8, y: 0.5 }}
        style={styles.light}
      />
    </Animated.View>
  </View>
)

/**
 * In milliseconds. The light rests for 700 of every 1900, so the middle keyframe falls at about
 * 36.8%.
 */
const WAIT = 700
const SWEEP = 1200

const styles = css.create({
  box: { overflow: 'hidden' },
  sweep: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    animationName: {
      [`${(WAIT / (WAIT + SWEEP)) * 100}%`]: { transform: [{ translateX: '-100%' }] },
      from: { transform: [{ translateX: '-100%' }] },
      to: { transform: [{ translateX: '100%' }] },
    },
    animationDuration: WAIT + SWEEP,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
  light: { flex: 1 },
})
