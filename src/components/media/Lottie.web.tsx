import type { AnimationItem } from 'lottie-web'
import { useEffect, useEffectEvent, useRef } from 'react'
import { View } from 'react-native'
import type { LottieProps } from './Lottie'

const preserveAspectRatio = { cover: 'xMidYMid slice', contain: 'xMidYMid meet' }

export function Lottie({ source, fit = 'contain', loop = true, onFinish, ...props }: LottieProps) {
  const box = useRef<View>(null)
  const finish = useEffectEvent(() => onFinish?.())

  useEffect(() => {
    let animation: AnimationItem | undefined
    let isGone = false

    async function play() {
      const { default: player } = await import('lottie-web/build/player/lottie_light')
      if (isGone) return
      animation = player.loadAnimation({
        // In the browser a view is an element.
        container: box.current as unknown as Element,
        loop,
        rendererSettings: { preserveAspectRatio: preserveAspectRatio[fit] },
        // The player writes into the record that it is given.
        ...(typeof source === 'string' ? { path: source } : { animationData: structuredClone(source) }),
      })
      animation.addEventListener('complete', () => finish())
    }

    void play()
    return () => {
      isGone = true
      animation?.destroy()
    }
  }, [source, fit, loop])

  return <View ref={box} {...props} />
}
