import { useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { useImperativeHandle } from 'react'
import { usePlayback } from './usePlayback'
import type { VideoPlayerProps } from './VideoPlayer.types'

/** A silent video without controls. It rests while its page is out of sight, and starts anew with another address. */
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
  const player = useVideoPlayer(url ?? null, (created) => {
    created.muted = true
    // The customer's own music plays on.
    created.audioMixingMode = 'mixWithOthers'
    created.timeUpdateEventInterval = 0.25
  })
  const playback = usePlayback(autoPlay, {
    setPlaying: (isPlaying) => (isPlaying ? player.play() : player.pause()),
    toStart: () => player.seekBy(-player.currentTime),
  })

  useImperativeHandle(ref, () => playback)
  useEventListener(player, 'timeUpdate', ({ currentTime }) =>
    onProgress?.({ currentTime, playableDuration: player.duration }),
  )
  useEventListener(player, 'playToEnd', () => {
    playback.pause()
    onEnd?.()
  })

  return (
    <VideoView
      {...view}
      player={player}
      contentFit={resizeMode}
      nativeControls={false}
      surfaceType="textureView"
      onFirstFrameRender={onLoad}
    />
  )
}
