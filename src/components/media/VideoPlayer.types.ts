import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { PlayerHandle } from './usePlayback'

export type VideoPlayerProps = {
  ref?: Ref<PlayerHandle>
  url?: string
  /** Plays as soon as it can. Else it waits for `resume`. */
  autoPlay?: boolean
  resizeMode?: 'cover' | 'contain'
  /** There is a first picture to see. */
  onLoad?: () => void
  /** In seconds, about four times a second. */
  onProgress?: (progress: { currentTime: number; playableDuration: number }) => void
  onEnd?: () => void
  testID?: string
  style?: StyleProp<ViewStyle>
}
