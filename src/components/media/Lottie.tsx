import LottieView, { type AnimationObject } from 'lottie-react-native'
import type { StyleProp, ViewStyle } from 'react-native'

export type LottieProps = {
  /** The animation itself, or the address that it is fetched from. */
  source: string | AnimationObject
  fit?: 'cover' | 'contain'
  loop?: boolean
  onFinish?: () => void
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** Plays an animation from its start, for as long as it is on the page. */
export function Lottie({ source, fit = 'contain', loop = true, onFinish, ...props }: LottieProps) {
  return (
    <LottieView
      autoPlay
      loop={loop}
      resizeMode={fit}
      onAnimationFinish={onFinish}
      source={typeof source === 'string' ? { uri: source } : source}
      {...props}
    />
  )
}
