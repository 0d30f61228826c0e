import { Pressable } from 'react-native'
import Animated from 'react-native-reanimated'

/** A pressable that knows transitions. In the browser every view does. */
export const PressableFrame = Animated.createAnimatedComponent(Pressable)
