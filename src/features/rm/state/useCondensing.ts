import { useEffect, useRef, useState } from 'react'
import { interpolate, type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { CommonConstants } from '@/core/utils/CommonConstants'
import type { MediaTileHandle } from '@/shop/mastheads/full-bleed/useMediaTile'

/** How long the masthead takes to make way for the list, or to come back. */
const SLIDE = 300

type Distances = { height: number; condensed: number; strip: number }

const turn = (transitionProperty: string) =>
  ({ transitionProperty, transitionDuration: `${SLIDE}ms` }) as const

/**
 * A masthead that makes way once its medium has played, or once the list scrolls far enough. The first bit of scrolling
 * moves it along with the list, in both of its forms.
 */
export function useCondensing(
  scrollY: SharedValue<number>,
  { height, condensed, strip }: Distances,
  startsCondensed: boolean,
) {
  const [isCondensed, setIsCondensed] = useState(startsCondensed)
  const medium = useRef<MediaTileHandle>(null)
  const wasCondensed = useRef(startsCondensed)

  useEffect(() => {
    if (wasCondensed.current === isCondensed) return
    wasCondensed.current = isCondensed
    if (!isCondensed) return medium.current?.replay()
    const timer = setTimeout(() => medium.current?.stop(), SLIDE)
    return () => clearTimeout(timer)
  }, [isCondensed])

  const condense = () => setIsCondensed(true)
  useAnimatedReaction(
    () => scrollY.get() > condensed + 10,
    (isFar, wasFar) => {
      if (isFar && !wasFar) scheduleOnRN(condense)
    },
  )

  const following = useAnimatedStyle(() => ({
    transform: [{ translateY: -interpolate(scrollY.get(), [0, strip], [0, strip], 'clamp') }],
  }))
  const title = useAnimatedStyle(() => ({
    color: isCondensed ? 'black' : 'white',
    opacity: isCondensed
      ? 1
      : interpolate(scrollY.get(), [0, CommonConstants.HEADER_HEIGHT], [1, 0], 'clamp'),
  }))

  const shownWhen = (isShown: boolean) => ({ opacity: isShown ? 1 : 0, ...turn('opacity') })
  return {
    isCondensed,
    medium,
    condense,
    expand: () => setIsCondensed(false),
    styles: {
      slide: { top: isCondensed ? -condensed : 0, ...turn('top') },
      room: { height: isCondensed ? height - condensed : height, ...turn('height') },
      veil: shownWhen(isCondensed),
      following,
      header: {
        animatedTextStyle: title,
        animatedWhiteBackIconStyle: shownWhen(!isCondensed),
        animatedBlackBackIconStyle: shownWhen(isCondensed),
        animatedStyle: { backgroundColor: isCondensed ? '#FFFFFF' : '#FFFFFF00', ...turn('backgroundColor') },
      },
    },
  }
}
