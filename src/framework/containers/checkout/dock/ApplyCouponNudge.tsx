import { Pressable, StyleSheet } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { ChevronDown } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'

/** The way to the offers, while they are out of sight. */
export const ApplyCouponNudge = ({ onPress }: { onPress: () => void }) => (
  <Pressable testID="apply-coupon-nudge" role="button" onPress={onPress} style={styles.pill}>
    <Text variant="title8" color="$white">
      Apply coupon
    </Text>
    <Animated.View testID="apply-coupon-nudge-arrow" style={motion.arrow}>
      <ChevronDown size={16} color={color.white} />
      <ChevronDown size={16} color={color.leafGreen3} style={styles.second} />
    </Animated.View>
  </Pressable>
)

const motion = css.create({
  arrow: {
    height: 20,
    animationName: {
      '0%, 75%, 100%': { transform: [{ translateY: 0 }] },
      '28%': { transform: [{ translateY: 3 }] },
      '57%': { transform: [{ translateY: -2 }] },
    },
    animationDuration: 1170,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
})

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: color.leafGreen1,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.24,
    shadowRadius: 6,
    elevation: 2,
  },
  second: { marginTop: -11 },
})
