import { Image } from 'expo-image'
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { PlayIcon } from '@/components/icons/PlayIcon'
import { Lottie } from '@/components/media/Lottie'
import type { PlayerHandle } from '@/components/media/usePlayback'
import { VideoPlayer } from '@/components/media/VideoPlayer'
import { color } from '@/components/tokens/color'
import { host } from '@/core/host/host'
import { useOnFocus } from '@/core/navigation/useOnFocus'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import type { FullBleedMastHeadData } from './mastheadData'

export const MediaState = {
  onStart: 'PAUSED_ON_START',
  playing: 'PLAYING',
  inBetween: 'PAUSED_IN_BETWEEN',
} as const
export type MediaState = (typeof MediaState)[keyof typeof MediaState]

/** What a press on a medium met, and whether it played or paused it. */
export type BannerPress = {
  type: FullBleedMastHeadData['type']
  preClickState: MediaState
  allowPlayPauseOnPress: boolean
}

export type MediaTileHandle = {
  /** What a press on the medium does. */
  press(): void
  /** Plays once more from the start. */
  replay(): void
  /** Back to the start, at rest. */
  stop(): void
}

const LATEST_END = 5000

type Props = {
  ref?: Ref<MediaTileHandle>
  entry: FullBleedMastHeadData
  autoPlay?: boolean
  /** How many times a medium that ends plays before it rests. */
  plays?: number
  /** An animation plays on and on. A video always ends. */
  isLooping?: boolean
  allowPlayPauseOnPress?: boolean
  onMediaEnd?: () => void
  onBannerPress?: (press: BannerPress) => void
}

/** One medium of a masthead, as wide as the screen and as high. */
export function MediaTile({
  ref,
  entry,
  autoPlay = true,
  plays = 1,
  isLooping = false,
  allowPlayPauseOnPress = true,
  onMediaEnd,
  onBannerPress,
}: Props) {
  const { type, foregroundImage, foregroundAssetURL = '', backgroundImage, mastHeadThumbnail } = entry
  const player = useRef<PlayerHandle>(null)
  const playsLeft = useRef(plays)
  const mayPlay = useRef(autoPlay)
  const hasEnded = useRef(false)
  const [state, setState] = useState<MediaState>(autoPlay ? MediaState.playing : MediaState.onStart)
  const [isLoaded, setIsLoaded] = useState(false)
  const isPicture = type === 'image'

  function play() {
    player.current?.resume()
    setState(MediaState.playing)
  }

  function rest() {
    player.current?.rewind()
    setState(MediaState.onStart)
  }

  function press() {
    onBannerPress?.({ type, preClickState: state, allowPlayPauseOnPress })
    if (!allowPlayPauseOnPress || isPicture) return
    if (state !== MediaState.playing) return play()
    player.current?.pause()
    setState(MediaState.inBetween)
  }

  function end() {
    hasEnded.current = true
    rest()
    playsLeft.current -= 1
    if (playsLeft.current > 0) play()
    else onMediaEnd?.()
  }

  useImperativeHandle(ref, () => ({
    press,
    replay() {
      mayPlay.current = true
      playsLeft.current = 1
      rest()
      play()
    },
    stop() {
      mayPlay.current = false
      rest()
    },
  }))

  // The iOS player doesn't always tell that an animation is over.
  const endAtLast = useEffectEvent(() => {
    if (!hasEnded.current && mayPlay.current) end()
  })
  useEffect(() => {
    if (host.platform !== 'ios' || type !== 'lottie' || isLooping) return
    const timer = setTimeout(() => endAtLast(), LATEST_END)
    return () => clearTimeout(timer)
  }, [type, isLooping])

  useOnFocus(() => {
    if (mayPlay.current && !isPicture) play()
  })

  return (
    <Pressable
      onPress={press}
      style={styles.tile}
      accessibilityLabel={isPicture ? undefined : 'Play or pause'}
    >
      {type === 'video' ? (
        <>
          <VideoPlayer
            ref={player}
            url={foregroundAssetURL}
            autoPlay={autoPlay}
            resizeMode="cover"
            onLoad={() => setIsLoaded(true)}
            onEnd={end}
            style={styles.tile}
            testID="mastheadVideo"
          />
          {!isLoaded && <Image source={mastHeadThumbnail} style={StyleSheet.absoluteFill} />}
        </>
      ) : (
        <>
          <Image source={backgroundImage} style={StyleSheet.absoluteFill} />
          {isPicture ? (
            <Image source={foregroundImage} style={styles.medium} contentFit="cover" testID="mastheadImage" />
          ) : (
            <Lottie
              ref={player}
              source={foregroundAssetURL}
              fit="cover"
              autoPlay={autoPlay}
              loop={isLooping}
              onFinish={end}
              style={styles.medium}
              testID="mastheadLottie"
            />
          )}
        </>
      )}
      {!isPicture && state !== MediaState.playing && (isLoaded || type === 'lottie') && (
        <View style={styles.playIcon}>
          <PlayIcon />
        </View>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tile: { width: screenWidth, height: screenWidth, backgroundColor: color.white },
  medium: {
    position: 'absolute',
    bottom: CommonConstants.SEARCHBAR_HEIGHT,
    width: screenWidth,
    height: (screenWidth * 220) / 360,
  },
  playIcon: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', opacity: 0.9 },
})
