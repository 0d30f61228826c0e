import { useState, type Ref } from 'react'
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import { animations } from '../tokens/animations'

const AnimatedFrame = Animated.createAnimatedComponent(Pressable)

export type AnimatedPressableProps = Omit<PressableProps, 'style' | 'onPressIn' | 'onPressOut'> & {
  ref?: Ref<View>
  style?: StyleProp<AnimatedStyle<ViewStyle>>
  /** The size that the frame shrinks to while it is pressed. */
  pressedScale?: number
}

/** Long enough to tell a press from the start of a scroll. */
const PRESS_DELAY = 80

/** A frame that yields a little under the finger. */
export function AnimatedPressable({ pressedScale = 0.95, style, ...props }: AnimatedPressableProps) {
  const [isPressed, setIsPressed] = useState(false)
  return (
    <AnimatedFrame
      unstable_pressDelay={PRESS_DELAY}
      {...props}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[style, shrinking, { transform: [{ scale: isPressed ? pressedScale : 1 }] }]}
    />
  )
}

const shrinking = {
  transitionProperty: 'transform',
  transitionDuration: animations['200ms'].duration,
} as const
