import { useEffect } from 'react'
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { tokenStyles } from '@/components/tokens/tokens'

const HIDDEN = 0.5

export function SelectionUnderline({ isSelected }: { isSelected: boolean }) {
  const scale = useSharedValue(HIDDEN)

  useEffect(() => {
    scale.set(withSpring(isSelected ? 1 : HIDDEN, { duration: 300 }))
  }, [isSelected, scale])

  const growing = useAnimatedStyle(() => ({
    opacity: interpolate(scale.get(), [HIDDEN, 1], [0, 1]),
    transform: [{ scale: scale.get() }],
  }))
  return <Animated.View style={[styles.underline, growing]} />
}

const styles = tokenStyles({
  underline: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '$1',
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: '$heartyRed',
  },
})
