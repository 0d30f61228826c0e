import { Pressable, StyleSheet } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { color } from '../tokens/color'

type Props = {
  /** The switch shows just this, and never flips by itself. */
  value: boolean
  onChange: (wanted: boolean) => void
  isDisabled?: boolean
  accessibilityLabel?: string
}

export const Switch = ({ value, onChange, isDisabled, accessibilityLabel }: Props) => (
  <Pressable
    role="switch"
    aria-checked={value}
    aria-disabled={isDisabled}
    accessibilityLabel={accessibilityLabel}
    hitSlop={8}
    disabled={isDisabled}
    onPress={() => onChange(!value)}
    style={[styles.track, value && styles.on]}
  >
    <Animated.View
      style={[styles.thumb, motion.slide, { transform: [{ translateX: value ? TRAVEL : 0 }] }]}
    />
  </Pressable>
)

const TRAVEL = 16

const motion = css.create({ slide: { transitionProperty: 'transform', transitionDuration: 250 } })

const styles = StyleSheet.create({
  track: { width: 36, height: 20, padding: 2, borderRadius: 12, backgroundColor: color.grey5 },
  on: { backgroundColor: color.heartyRed },
  thumb: {
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: color.white,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 2,
    elevation: 2,
  },
})
