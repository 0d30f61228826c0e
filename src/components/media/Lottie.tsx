import LottieView, { type AnimationObject } from 'lottie-react-native'
import { type Ref, useImperativeHandle, useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { type PlayerHandle, usePlayback } from './usePlayback'

export type LottieProps = {
  ref?: Ref<PlayerHandle>
  /** The animation itself, or the address that it is fetched from. */
  source: string | AnimationObject
  fit?: 'cover' | 'contain'
  autoPlay?: boolean
  loop?: boolean
  onFinish?: () => void
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** An animation, which rests while its page is out of sight. */
export function Lottie({
  ref,
  source,
  fit = 'contain',
  autoPlay = true,
  loop = true,
  onFinish,
  ...props
}: LottieProps) {
  const view = useRef<LottieView>(null)
  const playback = usePlayback(autoPlay, {
    setPlaying: (isPlaying) => (isPlaying ? view.current?.resume() : view.current?.pause()),
    toStart: () => view.current?.reset(),
  })
  useImperativeHandle(ref, () => playback)

  return (
    <LottieView
      ref={view}
      autoPlay={autoPlay}
      loop={loop}
      resizeMode={fit}
      onAnimationFinish={(isCancelled) => {
        if (isCancelled) return
        playback.pause()
        onFinish?.()
      }}
      source={typeof source === 'string' ? { uri: source } : source}
      {...props}
    />
  )
}
