import { useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import { PlayIcon } from '@/components/icons/PlayIcon'
import { Picture } from '@/components/media/Picture'
import type { PlayerHandle } from '@/components/media/usePlayback'
import { VideoPlayer } from '@/components/media/VideoPlayer'
import { screenHeight, screenWidth } from '@/core/utils/screen'

type Props = {
  url: string
  /** Stands in until the video has loaded. */
  thumbnail?: string
  /** Comes from below left, where the customer has asked for it. */
  isGrowing: boolean
  onLoad: () => void
  onEnd: () => void
}

/** A video in place of the picture. A tap pauses it, and plays it on. */
export function VideoSection({ url, thumbnail, isGrowing, onLoad, onEnd }: Props) {
  const player = useRef<PlayerHandle>(null)
  const [isLoaded, setIsLoaded] = useState(false)
  const [isPlaying, setIsPlaying] = useState(true)

  function toggle() {
    if (isPlaying) player.current?.pause()
    else player.current?.resume()
    setIsPlaying(!isPlaying)
  }

  return (
    <Animated.View style={[styles.frame, isGrowing && motion.growing]}>
      <Pressable onPress={toggle} accessibilityLabel="Play or pause" style={StyleSheet.absoluteFill}>
        <VideoPlayer
          ref={player}
          url={url}
          autoPlay
          resizeMode="cover"
          onLoad={() => {
            setIsLoaded(true)
            onLoad()
          }}
          onEnd={onEnd}
          style={StyleSheet.absoluteFill}
          testID="fishQualityVideo"
        />
        {!isLoaded && !!thumbnail && (
          <Picture source={thumbnail} contentFit="contain" style={StyleSheet.absoluteFill} />
        )}
        {!isPlaying && (
          <View style={styles.icon}>
            <PlayIcon />
          </View>
        )}
      </Pressable>
    </Animated.View>
  )
}

const motion = css.create({
  growing: {
    animationName: {
      from: {
        transform: [{ translateX: -0.2 * screenWidth }, { translateY: 0.2 * screenHeight }, { scale: 0.5 }],
      },
      to: { transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }] },
    },
    animationDuration: 1000,
    animationTimingFunction: cubicBezier(0.16, 1, 0.3, 1),
  },
})

const styles = StyleSheet.create({
  frame: { width: screenWidth, height: (screenWidth * 25) / 36, marginTop: 8 },
  icon: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', opacity: 0.9 },
})
