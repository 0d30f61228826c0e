import { useEffect, useState } from 'react'
import { ActivityIndicator, type TextStyle } from 'react-native'
import { css, type CSSStyle } from 'react-native-reanimated'
import { AnimatedPlainText } from '../text/PlainText'
import LegacyColors from '../tokens/LegacyColors'
import { Typography } from '../tokens/Typography'
import { noteMotion } from './watchedMotion'

/** It slides out of sight, jumps to the other side and slides back in. */
const SLIDE = 200
const JUMP = 5
const ROLL = SLIDE + JUMP + SLIDE
/** An animation starts a few frames after the view that brings it. */
const DELAY = 50

export type AnimatedCounterProps = { count: number; countBefore: number; isLoading: boolean }

/** A number that rolls to its new value once it has loaded. The view around it clips the roll. */
export const AnimatedCounter = ({ count, countBefore, isLoading }: AnimatedCounterProps) =>
  isLoading ? (
    <ActivityIndicator size="small" color={LegacyColors.GREY[100]} />
  ) : (
    <RollingCount from={countBefore} to={count} />
  )

/** Rolls once, when it is first drawn. */
function RollingCount({ from, to }: { from: number; to: number }) {
  const [motion] = useState(from === 0 ? motions.appear : from <= to ? motions.rise : motions.fall)
  const [isOldShown, setIsOldShown] = useState(from > 0)

  // A row that scrolls into sight rolls its count too, but nobody waits for that.
  const [isNew] = useState(from !== to)

  useEffect(() => {
    if (isNew) noteMotion(ROLL + DELAY)
  }, [isNew])
  useEffect(() => {
    if (!isOldShown) return
    const timer = setTimeout(() => setIsOldShown(false), SLIDE)
    return () => clearTimeout(timer)
  }, [isOldShown])

  return (
    <AnimatedPlainText style={[Typography.title8, motion]}>
      {(isOldShown ? from : to) || ''}
    </AnimatedPlainText>
  )
}

const OUT_OF_SIGHT = 50

const at = (translateY: number) => ({ transform: [{ translateY }] })

const roll = (start: number, exit: number): CSSStyle<TextStyle> => ({
  animationName: css.keyframes({
    from: at(start),
    [`${(SLIDE / ROLL) * 100}%`]: at(exit),
    [`${((SLIDE + JUMP) / ROLL) * 100}%`]: at(-exit),
    to: at(0),
  }),
  animationDuration: ROLL,
  animationTimingFunction: 'ease-in-out',
})

const motions = {
  rise: roll(0, -OUT_OF_SIGHT),
  fall: roll(0, OUT_OF_SIGHT),
  appear: roll(-OUT_OF_SIGHT, -OUT_OF_SIGHT),
}
