import { useEffect, useEffectEvent, useState } from 'react'
import { usePageInSight } from '@/core/screens/usePageInSight'

/** How the owner of a video or an animation drives it. */
export type PlayerHandle = {
  pause(): void
  resume(): void
  /** Back to the first picture, at rest. */
  rewind(): void
}

type Player = { setPlaying(isPlaying: boolean): void; toStart(): void }

/** Lets a medium play only while the customer can see its page: what was playing goes on afterwards. */
export function usePlayback(autoPlay: boolean, player: Player): PlayerHandle {
  const [isWanted, setIsWanted] = useState(autoPlay)
  const isInSight = usePageInSight()
  const isPlaying = isWanted && isInSight
  const follow = useEffectEvent((now: boolean) => player.setPlaying(now))
  useEffect(() => follow(isPlaying), [isPlaying])

  function pause() {
    setIsWanted(false)
    player.setPlaying(false)
  }
  return {
    pause,
    resume() {
      setIsWanted(true)
      player.setPlaying(isInSight)
    },
    rewind() {
      pause()
      player.toStart()
    },
  }
}
