import { useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import { usePlayback } from './usePlayback'
import type { VideoPlayerProps } from './VideoPlayer.types'

export const VideoPlayer = (props: VideoPlayerProps) => <Player key={props.url} {...props} />

function Player({
  ref,
  url,
  autoPlay = false,
  resizeMode = 'contain',
  onLoad,
  onProgress,
  onEnd,
  ...view
}: VideoPlayerProps) {
  const element = useRef<HTMLVideoElement>(null)
  const playback = usePlayback(autoPlay, {
    setPlaying(isPlaying) {
      if (!isPlaying) element.current?.pause()
      // A pause before the first picture has come makes the promise fail.
      else element.current?.play().catch(() => {})
    },
    toStart() {
      if (element.current) element.current.currentTime = 0
    },
  })
  useImperativeHandle(ref, () => playback)

  return (
    <View {...view}>
      <video
        ref={element}
        src={url}
        muted
        playsInline
        preload="auto"
        style={{ width: '100%', height: '100%', objectFit: resizeMode }}
        onLoadedData={onLoad}
        onTimeUpdate={({ currentTarget: { currentTime, duration } }) =>
          onProgress?.({ currentTime, playableDuration: duration || 0 })
        }
        onEnded={() => {
          playback.pause()
          onEnd?.()
        }}
      />
    </View>
  )
}
