import { useState } from 'react'
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'

const AnimatedFrame = Animated.createAnimatedComponent(Pressable)

type Props = Omit<PressableProps, 'style' | 'onPressIn' | 'onPressOut'> & {
  style?: StyleProp<AnimatedStyle<ViewStyle>>
  /** The size that the frame shrinks to while it is pressed. */
  pressedScale?: number
}

/** Long enough to tell a press from the start of a scroll. */
const PRESS_DELAY = 80

/** A frame that yields a little under the finger. */
export function AnimatedPressable({ pressedScale = 0.95, style, ...props }: Props) {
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

const shrinking = { transitionProperty: 'transform', transitionDuration: 200 } as const
